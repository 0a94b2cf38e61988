namespace Veltrane.Client;

/// <summary>The plate that follows a squad: level, hit points, supplies, and what it is to the player.</summary>
public sealed class ZVCWarfareGameUnitInfo : Component
{
    ZVCAssetInstanceData? m_Instance;

    public OpacityGroup m_Fade = null!;
    public Label m_Text = null!;

    public WarfareUnitData Data { get; private set; } = new();

    /// <summary>It is the flagship.</summary>
    public bool m_bFlag { get; set; }

    public bool m_bTarget { get; set; }

    public static ZVCWarfareGameUnitInfo? GetNewInstance(SceneObject parent, ZVCWarfareGameUnit unit)
    {
        // TODO(ZVCWarfareGameUnitInfo): it follows the unit from a place of its own
        var plate = LayoutInstances.Open<ZVCWarfareGameUnitInfo>(
            "AB_UI_ZVM_UI_WARFARE",
            "NUM_WARFARE_UNIT_INFO",
            unit.Object,
            out var record
        );
        plate?.m_Instance = record;
        plate?.Object.Show();
        return plate;
    }

    public void Close()
    {
        ZVCAssetResourceManager.CloseInstance(m_Instance);
        m_Instance = null;
    }

    public void SetZVMWarfareUnitData(WarfareUnitData data) => Data = data;

    public void SetUnitInfoUI()
    {
        // TODO(ZVCWarfareGameUnitInfo)
        m_Text.Text = $"{(m_bFlag ? "* " : "")}{100 * Data.hp / Math.Max(1, Data.hpMax):0}% {Data.supply}";
    }

    public void PlayFlagAni()
    {
        // TODO(ZVCWarfareGameUnitInfo)
    }

    public void PlayAni(ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION animation)
    {
        // TODO(ZVCWarfareGameUnitInfo)
    }

    /// <summary>It would help in the battle that is being considered.</summary>
    public void SetBattleAssistIcon(bool bActive)
    {
        // TODO(ZVCWarfareGameUnitInfo)
    }
}
