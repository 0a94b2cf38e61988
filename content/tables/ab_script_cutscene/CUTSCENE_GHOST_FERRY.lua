-- Whose boat it was.
scene(25, "CUTSCENE_GHOST_FERRY")

music "STORY_OMEN"
place "HARBOUR"
say("NELL R_M_I serious", "That's his boat. Same patch on the sail. I sewed it.",
    "그이 배야. 돛에 덧댄 자리도 같아. 내가 꿰맸거든.")
say("ILSE L despair", "There's nobody at the wheel.",
    "키를 잡은 사람이 없어요.")
say("NELL tired", "No. He's been under the ferry steps since the day after the wedding. I bring him half the fare on Sundays.",
    "없지. 그이는 혼례 다음 날부터 나루 계단 밑에 있어. 일요일마다 뱃삯 절반을 갖다줘.")
say("NELL hate", "So somebody took his boat, and filled it with lamps, and put nothing in the tin.",
    "그러니까 누가 그이 배를 가져가서, 등불을 잔뜩 싣고, 통에는 한 닢도 안 넣은 거야.")
