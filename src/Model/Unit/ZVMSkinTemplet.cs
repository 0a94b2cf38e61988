namespace Veltrane.Model;

/// <summary>Another look of a unit: its pictures and figures, and for some its voice and cut-scenes.</summary>
public sealed partial class ZVMSkinTemplet : IZVMTemplet
{
    public int m_SkinID;

    /// <summary>The skin fits every form of this unit.</summary>
    public int m_SkinEquipUnitID;

    /// <summary>String keys.</summary>
    public string m_SkinDesc = "";
    public string m_Title = "";
    public int m_ReturnItemId;
    public int m_ReturnItemCount;

    /// <summary>Empty: always open.</summary>
    public string m_OpenTag = "";
    public string m_SkinStrID = "";
    public SKIN_GRADE m_SkinGrade;
    public bool m_bLimited;
    public bool m_bEffect;
    public SKIN_CUTIN m_SkinSkillCutIn;
    public string m_VoiceBundleName = "";
    public string m_SpriteBundleName = "";
    public string m_SpriteName = "";
    public string m_SpriteMaterialName = "";
    public string m_SpriteBundleNameSub = "";
    public string m_SpriteNameSub = "";
    public string m_SpriteMaterialNameSub = "";
    public string m_FaceCardName = "";
    public string m_SpineIllustName = "";
    public string m_SpineSDName = "";
    public string m_InvenIconName = "";

    /// <summary>Empty where the skin changes nothing, as for the voice.</summary>
    public string m_HyperSkillCutin = "";
    public string m_CutscenePurchase = "";
    public string m_CutsceneLifetime_start = "";
    public string m_CutsceneLifetime_end = "";
    public string m_CutsceneLifetime_BG = "";

    /// <summary>Only its owners see it listed.</summary>
    public bool m_bExclude;

    public int Key => m_SkinID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public bool ChangesHyperCutin() => m_HyperSkillCutin.Length > 0;

    public bool ChangesVoice() => m_VoiceBundleName.Length > 0;
}
