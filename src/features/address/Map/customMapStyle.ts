const rule = (elementType: string, visibility: 'on' | 'off', featureType = 'all') => ({
  featureType,
  elementType,
  stylers: [{ visibility }],
});

/** Keeps the maps calm: names stay, and only the pictures of roads are left of the marks. */
export const customMapStyle = [
  rule('geometry.fill', 'on'),
  rule('geometry.stroke', 'on'),
  rule('labels.icon', 'off'),
  rule('labels.text', 'on'),
  rule('labels.text', 'on', 'poi.medical'),
  rule('labels.text', 'on', 'poi.park'),
  rule('labels.text', 'on', 'poi.place_of_worship'),
  rule('labels.icon', 'on', 'road'),
  rule('all', 'on', 'transit'),
];
