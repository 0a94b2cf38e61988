scene(77, "CUTSCENE_DIVE_END")

place "HARBOUR"
say("CORAL R tired", "I have signed him out. Forty years, two months, and the lunch break that he never took.",
    "제가 퇴근 처리했어요. 사십 년 두 달, 그리고 못 쓴 점심시간까지.")
say("CORAL", "The line goes on below him, you know. I measured it. Then I ran out of line.",
    "그 아래로도 선로가 이어져요. 재 봤거든요. 재다가 줄이 모자랐고요.")
