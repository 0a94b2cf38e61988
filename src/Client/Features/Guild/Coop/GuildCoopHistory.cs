namespace Veltrane.Client;

/// <summary>The medal of one fight in an arena.</summary>
public sealed class GuildCoopHistory : Component
{
    public const int NotFought = -1;

    public Image m_ImgIcon = null!;
    public Label m_lbArenaName = null!;

    public void Show(bool isShown, int grade, int arena)
    {
        Object.SetActive(isShown);
        m_lbArenaName.Text = arena == 0 ? "" : ZVCStringTable.GetString("SI_DP_CONSORTIUM_DUNGEON_DUNGEON_UI_ARENA_INFO", arena);
        var sign = grade switch
        {
            3 => "01",
            2 => "02",
            1 => "03",
            0 => "FAIL",
            _ => "NON",
        };
        m_ImgIcon.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            "AB_UI_ZVM_UI_CONSORTIUM_COOP_Sprite",
            $"ZVM_UI_CONSORTIUM_COOP_MEDAL_ICON_{sign}"
        );
    }
}
