namespace Veltrane.Model;

/// <summary>Where a ship's skill is aimed, and when the ship uses it by itself.</summary>
public enum ZVM_SHIP_SKILL_USE_TYPE : short
{
    NSSUT_INVALID,
    NSSUT_ANY,
    NSSUT_ENEMY,
    NSSUT_MY_TEAM,
    NSSUT_SHIP_ATTACKED,
}
