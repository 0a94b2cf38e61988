-- The bridge: Ilse, and a debt is mentioned.
scene(3, "CUTSCENE_PROLOGUE_3")

music "UI_LOBBY"
place "OLD_BRIDGE"
say("TOBIN L hurt", "It's nothing. It's only the arm I complain with.",
    "별거 아니오. 삿대질할 때 쓰는 팔일 뿐이지.")
fadingIn()
say("ILSE R", "Then we had better save it. Hold still, in the light.",
    "그럼 꼭 살려야겠네요. 불빛 안에서 가만히 계세요.")
sound "FX_HEAL"
flash()
say("ILSE laugh", "There. You must be the Chief. I'm Ilse. You're cold, and you haven't eaten.",
    "됐어요. 대장이시죠? 엘제예요. 몸이 차고, 끼니도 거르셨네요.")
clear()
music "STORY_OMEN"
pan(-200, 0, 1.25, 5)
say("COLLECTOR R_M_I", "The Veltrane Night Company? I have an account here. Thirty years, as of tonight.",
    "벨트레인 야간 회사 맞습니까? 미납 건이 있습니다. 오늘 밤으로 삼십 년째군요.")
say("MAREN L_M_I surprise", "They don't talk. Ilse, since when do they talk business?",
    "저것들은 말을 안 하는데. 엘제, 언제부터 저것들이 돈 얘기를 했지?")
say("COLLECTOR serious", "If the debtor is not at home, we are authorised to take the furniture. The bridge, to begin with.",
    "채무자가 부재중이면 가재도구를 압류할 권한이 있습니다. 우선 이 다리부터.")
say("MAREN serious", "Chief, the ship has guns. This would be the moment.",
    "대장, 배에 포가 있어요. 지금이 쓸 때예요.")
