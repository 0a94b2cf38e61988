-- Subtitles of films; times are whole seconds.
MOVIE_CAPTION_TEMPLET = {}

local function caption(film, from, seconds, english, korean)
    table.insert(MOVIE_CAPTION_TEMPLET, {
        m_Idx = #MOVIE_CAPTION_TEMPLET + 1, m_MovieName = film, m_StartSecond = from, m_ShowSecond = seconds,
        m_Caption_ENG = english, m_Caption_KOREA = korean, m_CaptionPos = "CP_BOTTOM",
    })
end

caption("Opening.mp4", 0, 3, "In Veltrane the sun comes up every morning.", "벨트레인에는 아침마다 해가 뜬다.")
caption("Opening.mp4", 3, 3, "People think that it does so by itself.", "사람들은 해가 저절로 뜨는 줄 안다.")
caption("Opening.mp4", 6, 3, "The night shift knows better.", "야간조는 그렇지 않다는 걸 안다.")
caption("Morning.mp4", 2, 3, "Six o'clock. All is well.", "여섯 시. 만사 평안.")
