package com.morvanta.app;

import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/**
 * Makes the app's HTTP client send a body once. By itself it sends the request again when a connection that was kept
 * open breaks before the answer, as on the way from Wi-Fi to the mobile network: money would be sent twice.
 */
public final class SendOnceClient implements OkHttpClientFactory {
  private final Context context;

  public SendOnceClient(Context context) {
    this.context = context;
  }

  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    return OkHttpClientProvider.createClientBuilder(context)
        .addInterceptor(chain -> chain.proceed(once(chain.request())))
        .build();
  }

  private static Request once(Request request) {
    RequestBody body = request.body();
    if (body == null) return request;
    return request.newBuilder().method(request.method(), new OneShotBody(body)).build();
  }

  private static final class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }

    @Override
    public boolean isOneShot() {
      return true;
    }
  }
}
