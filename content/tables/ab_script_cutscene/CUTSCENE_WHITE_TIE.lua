-- Lucan's evening suit, when it has been bought.
scene(73, "CUTSCENE_WHITE_TIE")

music "UI_LOBBY"
place "HOTEL"
say("LUCAN C", "White tie. I was afraid that I should never need it again.",
    "화이트 타이라. 다시는 입을 일이 없을 줄 알았습니다.")
say("CHIEF", "It is Greta's soup, in the corridor.",
    "복도에서 먹는 그레타의 수프예요.")
say("LUCAN pride", "Then I shall be the best dressed man in any corridor.",
    "그럼 모든 복도를 통틀어 가장 잘 차려입은 남자가 되겠군요.")
tell("He bows to the door of 404. Behind it, somebody claps.",
    "그가 404호 문을 향해 인사한다. 그 뒤에서 누군가 박수를 친다.")
