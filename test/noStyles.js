// Nothing is drawn, so no style sheet is read.
