-- Everybody here knows the same song.
scene(19, "CUTSCENE_CHOIR_PRACTICE")

music "STORY_OMEN"
place "OLD_BRIDGE"
tell("Under the bridge a choir is practising. It has hats and hymn books, and no mouths.",
    "다리 밑에서 성가대가 연습 중이다. 모자도 있고 찬송가집도 있는데, 입이 없다.")
say("BRAM L", "\"...and leave the lamp till morning come.\" Beg pardon. One knows the words.",
    "'……아침 올 때까지 등불을 두어라.' 실례했습니다. 아는 노래라서요.")
say("MAREN R_M_I surprise", "You can't. My mother made that up, the winter I was ill.",
    "아실 리가 없어요. 저 아프던 겨울에 엄마가 지어 주신 노래인데.")
say("BRAM surprise", "So did mine.",
    "제 어머니도 지어 주셨습니다만.")
say("ILSE C_L_M_I", "It's lovely. I don't believe I've ever heard it.",
    "예쁜 노래네요. 저는 처음 들어요.")
say("MAREN confusion", "Ilse. You've hummed it every night for six years.",
    "엘제. 육 년 동안 매일 밤 흥얼거렸잖아.")
say("ILSE tired", "Have I? ...Then I must have used up where it came from. It will have been a good one.",
    "제가요? ……그럼 어디서 배웠는지를 다 써 버렸나 봐요. 분명 좋은 기억이었겠죠.")
say("MAREN serious", "The back row, Chief. As long as that one sings, the others get up again.",
    "맨 뒷줄이에요, 대장. 저게 노래하는 한 나머지가 다시 일어나요.")
