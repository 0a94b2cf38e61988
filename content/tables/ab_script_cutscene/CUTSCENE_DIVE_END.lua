scene(77, "CUTSCENE_DIVE_END")

place "HARBOUR"
say("CORAL R tired", "I have signed him out. Forty years and two months. He has a sister on Ferry Street, so I am going round to tell her.",
    "제가 퇴근 처리했어요. 사십 년 두 달이에요. 페리 거리에 누이가 살아서, 지금 알리러 가려고요.")
say("CORAL", "The rails go on below him. I measured two hundred metres, and ran out of line. I have ordered a longer one.",
    "그 아래로도 선로가 이어져요. 이백 미터까지 재고 줄이 모자랐어요. 더 긴 줄을 주문해 뒀어요.")
