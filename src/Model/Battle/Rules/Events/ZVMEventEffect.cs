namespace Veltrane.Model;

/// <summary>Shows an effect.</summary>
[TableRecord]
public sealed partial class ZVMEventEffect : ZVMOneTimeEvent
{
    /// <summary>Only with this skin; below 0: with any.</summary>
    public int m_SkinID = -1;

    public string m_EffectName = "";
    public ZVM_EFFECT_PARENT_TYPE m_ParentType;
    public float m_fScaleFactor = 1;
    public bool m_bForceRight;
    public bool m_bFixedPos;
    public float m_OffsetX;
    public float m_OffsetY;
    public float m_OffsetZ;
    public bool m_bUseOffsetZtoY;
    public float m_fAddRotate;
    public bool m_bUseZScale = true;
    public bool m_bLandConnect;

    /// <summary>The bone that it follows.</summary>
    public string m_BoneName = "";
    public bool m_bUseBoneRotate;

    public string m_AnimName = "";
    public float m_fReserveTime;

    /// <summary>It fades with the state's end, or is gone at once.</summary>
    public bool m_bStateEndStop;
    public bool m_bStateEndStopForce;

    public bool m_bHold;

    /// <summary>Players can switch cut-ins off.</summary>
    public bool m_bCutIn;

    /// <summary>Units that are alike show it once between them: what announces a great foe would cover the fight the next time.</summary>
    public bool m_bOncePerBattle;

    public bool m_UseMasterAnimSpeed;
    public bool m_ApplyStopTime = true;

    /// <summary>Other effects for some skins. Never changed once read, so copies share it.</summary>
    [NotRead]
    public Dictionary<int, string>? m_dicSkinEffectName;

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        if (!cZVMLua.HasTable(nameof(m_dicSkinEffectName)))
        {
            return true;
        }

        if (m_SkinID >= 0)
        {
            Log.Warn($"m_dicSkinEffectName m_SkinID {m_SkinID}과 함께 사용되었습니다.. m_dicSkinEffectName이 무시될 가능성이 높습니다.");
        }

        m_dicSkinEffectName = [];
        foreach (var _ in cZVMLua.OpenRows(nameof(m_dicSkinEffectName)))
        {
            var (skin, name) = (0, "");
            if (cZVMLua.GetData(1, ref skin) && cZVMLua.GetData(2, ref name))
            {
                m_dicSkinEffectName[skin] = name;
            }
        }

        return true;
    }

    public bool IsRightSkin(int skinID) => m_SkinID < 0 || m_SkinID == skinID;

    public string GetEffectName(int skinID) => m_dicSkinEffectName?.GetValueOrDefault(skinID) ?? m_EffectName;

    public string GetEffectName(ZVMUnitData? unitData) => unitData is null ? m_EffectName : GetEffectName(unitData.m_SkinID);

    public string GetEffectName(ZVMDamageEffectData? deData) => deData is null ? m_EffectName : GetEffectName(deData.GetMasterSkinID());
}
