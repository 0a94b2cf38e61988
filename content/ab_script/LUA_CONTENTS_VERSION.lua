ContentsVersion = "1.0.a"
