namespace Veltrane.Client;

/// <summary>A kind of ranking, in the column at the screen's edge.</summary>
public sealed class ZVCUILeaderBoardTab : Component
{
    public ZVCUIComToggle m_tgl = null!;
    public Image m_imgIcon = null!;
    public Label m_lbTitle = null!;
    public SceneObject m_objRedDot = null!;

    LeaderBoardType m_BoardType;

    public void SetData(LeaderBoardType type, ZVCUIComToggleGroup? group, Action<LeaderBoardType> onChosen)
    {
        m_BoardType = type;
        Object.Name = $"{type}";
        m_tgl.SetToggleGroup(group);
        ZVCUtil.SetToggleValueChangedDelegate(
            m_tgl,
            isOn =>
            {
                if (isOn)
                {
                    onChosen(type);
                }
            }
        );
        var board = ZVMLeaderBoardTemplet.Find(type, 0);
        Object.SetActive(board is not null);
        if (board is null)
        {
            Log.Warn($"ZVMLeaderBoardTemplet is null - {type}");
            return;
        }

        m_lbTitle.Text = board.GetTabName();
        m_imgIcon.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            ZVMAssetName.ParseBundleName("AB_UI_ZVM_UI_LEADER_BOARD_SPRITE", board.m_BoardTabIcon ?? "")
        );
        SetTitleColor();
        CheckRedDot();
    }

    public void SetTitleColor() => m_lbTitle.Color = m_tgl.m_bChecked ? Palette.Text : Palette.Muted;

    public void CheckRedDot() =>
        m_objRedDot.SetActive(m_BoardType == LeaderBoardType.BT_FIERCE && ZVCAlarmManager.CheckFierceDailyRewardNotify());
}
