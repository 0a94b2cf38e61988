namespace Veltrane.Model;

/// <summary>A kind of damage effect: how it looks, flies, finds its target and ends.</summary>
[TableRecord]
public sealed partial class ZVMDamageEffectTemplet
{
    const string SkinColumn = "m_dicSkinEffect";

    /// <summary>The templet of an earlier row that it starts from.</summary>
    [NotCopied]
    public string m_BASE_ID = "";

    [NotCopied]
    public string m_DamageEffectID = "";

    public string m_MainEffectName = "";
    public bool m_bSpine;
    public float m_fScaleFactor = 1;
    public int m_DamageCountMax;
    public bool m_bDamageCountMaxDie;

    /// <summary>It ends this near to where its target last was, or past it; 0: not.</summary>
    public float m_fTargetDistDie;
    public bool m_bTargetDistDieOnlyTargetDie = true;

    public float m_fFindTargetTime;
    public float m_fSeeRange;
    public ZVM_FIND_TARGET_TYPE m_ZVM_FIND_TARGET_TYPE;
    public bool m_bTargetNoChange = true;
    public bool m_bNoBackTarget;

    /// <summary>Seconds from one turn towards its target to the next.</summary>
    public float m_fSeeTargetTime = 0.5f;
    public bool m_bSeeTarget = true;
    public bool m_bSeeTargetSpeed = true;

    public bool m_bUseTargetDir;
    public float m_fTargetDirSpeed;
    public bool m_bLookDir;
    public float m_fEffectSize;
    public bool m_bNoMove;
    public bool m_bLandStruck;

    /// <summary>It bounces off the ground.</summary>
    public bool m_bLandBind;

    /// <summary>It stays on the map.</summary>
    public bool m_bLandEdge;
    public bool m_bLandConnect;

    public bool m_bDamageSpeedDependMaster;
    public float m_fReloadAccel;
    public float m_fGAccel;
    public float m_fMaxGSpeed = -3000;
    public ZVC_TEAM_COLOR_TYPE m_ZVC_TEAM_COLOR_TYPE;
    public float m_fShadowScaleX;
    public float m_fShadowScaleY;
    public float m_fShadowRotateX;
    public float m_fShadowRotateZ;

    /// <summary>It runs on while the world stands still.</summary>
    public bool m_CanIgnoreStopTime;
    public bool m_UseMasterAnimSpeed;

    public List<ZVMEventAttack> m_listZVMDieEventAttack = [];
    public List<ZVMEventEffect> m_listZVMDieEventEffect = [];
    public List<ZVMEventDamageEffect> m_listZVMDieEventDamageEffect = [];
    public List<ZVMEventSound> m_listZVMDieEventSound = [];

    [NotRead, NotCopied]
    public Dictionary<string, ZVMDamageEffectState> m_dicZVMState = [];

    /// <summary>The main effect by the skin of the unit that fired it.</summary>
    [NotRead, NotCopied]
    public Dictionary<int, string>? m_dicSkinMainEffect;

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        foreach (var _ in cZVMLua.OpenRows(nameof(m_dicZVMState)))
        {
            LoadState(cZVMLua);
        }

        if (cZVMLua.HasTable(SkinColumn))
        {
            m_dicSkinMainEffect ??= [];
        }

        foreach (var _ in cZVMLua.OpenRows(SkinColumn))
        {
            m_dicSkinMainEffect![cZVMLua.GetInt32("m_SkinID", -1)] = cZVMLua.GetString(nameof(m_MainEffectName), "AB_FX_DUMMY");
        }

        return true;
    }

    /// <summary>Keeps its ids, and the states that only it has.</summary>
    public void DeepCopyFromSource(ZVMDamageEffectTemplet source)
    {
        CopyFields(source);
        foreach (var (name, state) in source.m_dicZVMState)
        {
            if (!m_dicZVMState.TryGetValue(name, out var own))
            {
                m_dicZVMState.Add(name, own = new());
            }

            own.DeepCopyFromSource(state);
        }

        m_dicSkinMainEffect = source.m_dicSkinMainEffect is { } skins ? new(skins) : null;
    }

    public ZVMDamageEffectState? GetState(string stateName) => m_dicZVMState.GetValueOrDefault(stateName);

    public string GetMainEffectName(int skinID) =>
        skinID < 0 ? m_MainEffectName : m_dicSkinMainEffect?.GetValueOrDefault(skinID) ?? m_MainEffectName;

    void LoadState(ZVMLua lua)
    {
        var name = lua.GetString(nameof(ZVMDamageEffectState.m_StateName), "");
        if (!m_dicZVMState.TryGetValue(name, out var state))
        {
            m_dicZVMState.Add(name, state = new());
        }

        state.LoadFromLUA(lua);
    }
}
