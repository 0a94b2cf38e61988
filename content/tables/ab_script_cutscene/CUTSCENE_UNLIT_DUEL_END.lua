scene(32, "CUTSCENE_UNLIT_DUEL_END")

music "STORY_OMEN"
place "OLD_BRIDGE"
say("LUCAN_UNLIT R hurt", "You staked me on a pair of sevens.",
    "당신은 나를 7 원페어에 걸었지.")
say("LUCAN L_M_I despair", "I did. One doesn't think of a shadow as minding.",
    "그랬지. 그림자가 서운해할 줄은 몰랐네.")
say("LUCAN_UNLIT tired", "He was kind to me, you know. He asks everybody the same thing. What it looks like when it gets light.",
    "그분은 내게 친절했어. 누구에게나 같은 걸 묻더군. 날이 밝으면 어떤 모습이냐고.")
fadingOut()
say("LUCAN_UNLIT", "I couldn't tell him. I was always behind you.",
    "대답할 수 없었지. 난 늘 당신 뒤에 있었으니까.")
say("LUCAN C_F_L serious", "Chief, I have sat across from many men who wanted to win. That one only wants to be dealt in.",
    "대장, 이기고 싶어 하는 사람은 숱하게 상대해 봤습니다. 그자는 그저 판에 끼고 싶은 겁니다.")
