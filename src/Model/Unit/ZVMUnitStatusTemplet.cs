namespace Veltrane.Model;

/// <summary>A battle status such as stun or taunt: whom it can hit, what removes it and how it looks.</summary>
public sealed partial class ZVMUnitStatusTemplet : IZVMTemplet
{
    public enum EffectPosition
    {
        /// <summary>Above the unit's gauge, and moving with it.</summary>
        OverGuageMark,

        BodyCenter,
        Head,
    }

    public ZVM_UNIT_STATUS_EFFECT m_StatusType;

    /// <summary>A dispel of debuffs removes it, otherwise one of buffs.</summary>
    public bool m_bDebuff;

    public string m_StatusStrID = "";

    /// <summary>Shown while the status lasts; empty for none.</summary>
    public string m_StatusEffectName = "";

    public EffectPosition m_StatusEffectPosition;

    /// <summary>Show the effect also for a status that belongs to the unit's state.</summary>
    public bool m_bShowFixedStatus;

    public bool m_bAllowBoss = true;
    public bool m_bAllowShip = true;
    public bool m_bCrowdControl;
    public bool m_bDispel = true;

    public int Key => (int)m_StatusType;

    public static ZVMUnitStatusTemplet? Find(ZVM_UNIT_STATUS_EFFECT type) => Find((int)type);

    public static ZVMUnitStatusTemplet? Find(int key) => ZVMTempletContainer<ZVMUnitStatusTemplet>.Find(key);

    public static bool IsDebuff(ZVM_UNIT_STATUS_EFFECT type) => Find(type) is { m_bDebuff: true };

    public static bool IsCrowdControlStatus(ZVM_UNIT_STATUS_EFFECT type) => Find(type) is { m_bCrowdControl: true };

    public static ZVMUnitStatusTemplet? LoadFromLua(ZVMLua lua)
    {
        var templet = new ZVMUnitStatusTemplet();
        if (!lua.GetData("m_StatusType", out templet.m_StatusType))
        {
            return null;
        }

        lua.GetData("m_bDebuff", ref templet.m_bDebuff);
        lua.GetData("m_StatusStrID", ref templet.m_StatusStrID);
        lua.GetData("m_StatusEffectName", ref templet.m_StatusEffectName);
        lua.GetData("m_StatusEffectPosition", out templet.m_StatusEffectPosition, EffectPosition.OverGuageMark);
        lua.GetData("m_bShowFixedStatus", ref templet.m_bShowFixedStatus);
        lua.GetData("m_bAllowBoss", ref templet.m_bAllowBoss);
        lua.GetData("m_bAllowShip", ref templet.m_bAllowShip);
        lua.GetData("m_bCrowdControl", ref templet.m_bCrowdControl);
        lua.GetData("m_bDispel", ref templet.m_bDispel);
        return templet;
    }
}
