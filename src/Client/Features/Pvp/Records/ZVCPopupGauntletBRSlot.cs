namespace Veltrane.Client;

/// <summary>A match in the battle record: how it went, against whom, and what it did to the score.</summary>
public sealed class ZVCPopupGauntletBRSlot : Component
{
    int m_Index;

    /// <summary>Takes the result's colour.</summary>
    public Image m_imgGameResult = null!;
    public Label m_lbGameResult = null!;
    public Label m_lbMode = null!;
    public Label m_lbLevel = null!;
    public Label m_lbUserNickName = null!;
    public Label m_lbDate = null!;
    public Label m_lbAddScore = null!;
    public ZVCUIComStateButton m_csbtnBRSlot = null!;
    public SceneObject m_objSelected = null!;

    public static (string Text, Color Color) Describe(PVP_RESULT result) =>
        result switch
        {
            PVP_RESULT.WIN => (ZVCStringTable.GetString("SI_DP_WIN"), Palette.Gold),
            PVP_RESULT.LOSE => (ZVCStringTable.GetString("SI_DP_LOSE"), Palette.HarmText),
            _ => (ZVCStringTable.GetString("SI_DP_DRAW"), Palette.Pale),
        };

    /// <summary>The record's date by the player's own clock.</summary>
    public static string DateOf(PvpSingleHistory record) =>
        ZVCUtilString.GetRecentString(ZVCSynchronizedTime.GetSystemLocalTime(new DateTime(record.RegdateTick)));

    /// <param name="onClick">Gets the index.</param>
    public void Init(Action<int> onClick) => ZVCUtil.SetBindFunction(m_csbtnBRSlot, () => onClick(m_Index));

    public void SetSelected(bool isSelected) => m_objSelected.SetActive(isSelected);

    public void SetUI(PvpSingleHistory? record, int index)
    {
        if (record is null)
        {
            return;
        }

        m_Index = index;
        (m_lbGameResult.Text, m_lbGameResult.Color) = Describe(record.Result);
        m_imgGameResult.Color = m_lbGameResult.Color;
        m_lbMode.Text = ZVCPopupGauntletBattleRecord.ModeOf(record.GameType);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", record.TargetUserLevel);
        m_lbUserNickName.Text = ZVCUtilString.GetUserNickname(record.TargetNickName, bOpponent: true);
        m_lbDate.Text = DateOf(record);
        m_lbAddScore.Object.SetActive(record.GameType != ZVM_GAME_TYPE.NGT_PVP_PRIVATE);
        (m_lbAddScore.Text, m_lbAddScore.Color) = record.GainScore switch
        {
            > 0 => ($"+{record.GainScore}", Palette.Gold),
            0 => ("0", Palette.Muted),
            _ => ($"{record.GainScore}", Palette.HarmText),
        };
    }
}
