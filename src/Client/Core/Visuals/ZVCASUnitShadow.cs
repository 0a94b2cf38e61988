/*
 * Shows a shadow on the ground together with team marks in green or red. LoadComplete hangs the
 * layout under BattleStage.Shadows and looks up its parts by name. Afterwards two independent
 * choices decide what is visible: SetShadowType picks how much of the marks and whether the dark
 * shadow is shown, and SetShadowTeam picks the colour and the rearmament variant. Place and
 * PlaceUnder set position, turn and size, and can be called again as the unit moves.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The shadow under a unit, with the ring of its team.</summary>
public sealed class ZVCASUnitShadow : ZVCASInstance
{
    SceneObject? m_TeamColor_Green;
    SceneObject? m_TeamColor_Green_fx_mark_green_big;
    SceneObject? m_TeamColor_Green_fx_mark_green_mini;
    SceneObject? m_TeamColor_Red;
    SceneObject? m_TeamColor_Red_fx_mark_red_big;
    SceneObject? m_TeamColor_Red_fx_mark_red_mini;
    SceneObject? m_Rearmament_Green;
    SceneObject? m_Rearmament_Red;
    SceneObject? m_TeamColor_common_shadow;

    /// <summary>
    /// All shadows use the same layout, which Template names, so the caller has no names to give.
    /// </summary>
    public ZVCASUnitShadow(bool bAsync)
        : base(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitShadow, "", "") => Load(bAsync);

    public SceneObject? m_ShadowSpriteInstant => Instance;

    /// <summary>Fades the whole shadow.</summary>
    public ZVCComGroupColor? m_ZVCComGroupColor { get; private set; }

    protected override (string Bundle, string Asset) Template => ("AB_UNIT_GAME_ZVM_UNIT", "ZVM_UNIT_SHADOW");

    /// <summary>
    /// Takes a shadow from the battle's pool and hides it, so that the caller can place it before
    /// it is seen. Null if there is no pool or it yields no shadow.
    /// </summary>
    public static ZVCASUnitShadow? OpenHidden()
    {
        var shadow = BattleStage.Pool?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitShadow) as ZVCASUnitShadow;
        shadow?.Instance?.Hide();
        return shadow;
    }

    public override bool LoadComplete()
    {
        // Until the layout is there no part can be looked up, and the fields keep their values.
        if (Instance is not { } shadow)
        {
            Log.Error("Shadow Sprite load failed!!");
            return false;
        }

        ObjectParentRestore();
        m_TeamColor_Green = shadow.Find("fx_mark_green");
        // The big and mini marks are searched below their ring, so without the ring they are null
        // too.
        m_TeamColor_Green_fx_mark_green_big = m_TeamColor_Green?.Find("fx_mark_green_big");
        m_TeamColor_Green_fx_mark_green_mini = m_TeamColor_Green?.Find("fx_mark_green_mini");
        m_TeamColor_Red = shadow.Find("fx_mark_red");
        m_TeamColor_Red_fx_mark_red_big = m_TeamColor_Red?.Find("fx_mark_red_big");
        m_TeamColor_Red_fx_mark_red_mini = m_TeamColor_Red?.Find("fx_mark_red_mini");
        m_Rearmament_Green = shadow.Find("FX_REARMAMENT_GREEN");
        m_Rearmament_Red = shadow.Find("FX_REARMAMENT_RED");
        m_TeamColor_common_shadow = shadow.Find("common_shadow");
        m_ZVCComGroupColor = shadow.GetComponent<ZVCComGroupColor>();
        return true;
    }

    public void ObjectParentRestore() => BattleStage.MoveUnder(Instance, BattleStage.Shadows);

    /// <param name="height">Of what casts it. The shadow shrinks with it, to 30 percent.</param>
    public void Place(Vector3 position, Vector3 angles, Vector2 scale, float height)
    {
        // Does nothing once the layout is gone, so callers need not check.
        if (Instance is { } shadow)
        {
            (shadow.LocalPosition, shadow.LocalAngles) = (position, angles);
            // Each unit of height takes 0.2 percent off: at 100 the factor is 0.8, at 350 it
            // reaches 0.3 and stays there above that. The depth is not scaled.
            shadow.LocalScale = new Vector3(scale * Math.Max(1 - (0.002f * height), 0.3f), 1);
        }
    }

    /// <summary>The layout is drawn for a unit that faces left.</summary>
    public void PlaceUnder(ZVMUnitTemplet unit, float x, float z, float height, bool isRight, float depthScale) =>
        Place(
            new Vector3(isRight ? x + unit.m_fShadowOffsetX : x - unit.m_fShadowOffsetX, z + unit.m_fShadowOffsetY, z),
            new Vector3(unit.m_fShadowRotateX, isRight ? 180 : 0, unit.m_fShadowRotateZ),
            new Vector2(unit.m_fShadowScaleX, unit.m_fShadowScaleY) * depthScale,
            height
        );

    /// <summary>
    /// The two calls touch different objects, so their order does not matter.
    /// </summary>
    public void SetShadowType(ZVC_TEAM_COLOR_TYPE eZVC_TEAM_COLOR_TYPE, bool bTeamA, bool bRearm)
    {
        SetShadowType(eZVC_TEAM_COLOR_TYPE);
        SetShadowTeam(bTeamA, bRearm);
    }

    public void SetShadowType(ZVC_TEAM_COLOR_TYPE eZVC_TEAM_COLOR_TYPE)
    {
        // A number that is no member of the enum leaves the shadow as it was, instead of passing
        // the comparison below by its size.
        if (!Enum.IsDefined(eZVC_TEAM_COLOR_TYPE))
        {
            return;
        }

        // Compares by order: NTCT_SIMPLE and all members with a higher value show the big mark. A
        // new member's place in the enum therefore decides whether it has one.
        var hasBig = eZVC_TEAM_COLOR_TYPE >= ZVC_TEAM_COLOR_TYPE.NTCT_SIMPLE;
        var hasMini = eZVC_TEAM_COLOR_TYPE == ZVC_TEAM_COLOR_TYPE.NTCT_FULL;
        // Both colours are set alike, so a later change of team needs no new call for the type.
        ZVCUtil.SetGameobjectActive(m_TeamColor_Green_fx_mark_green_big, hasBig);
        ZVCUtil.SetGameobjectActive(m_TeamColor_Red_fx_mark_red_big, hasBig);
        ZVCUtil.SetGameobjectActive(m_TeamColor_Green_fx_mark_green_mini, hasMini);
        ZVCUtil.SetGameobjectActive(m_TeamColor_Red_fx_mark_red_mini, hasMini);
        // The dark shadow is on by default for a type and off only for the two named here.
        ZVCUtil.SetGameobjectActive(
            m_TeamColor_common_shadow,
            eZVC_TEAM_COLOR_TYPE is not (ZVC_TEAM_COLOR_TYPE.NTCT_NO or ZVC_TEAM_COLOR_TYPE.NTCT_SIMPLE_NO_SHADOW)
        );
    }

    /// <summary>
    /// Exactly one of the four objects is switched on: bTeamA chooses green or red, and bRearm
    /// chooses the rearmament effect in place of the plain ring. Team A with bRearm shows
    /// m_Rearmament_Green alone.
    /// </summary>
    public void SetShadowTeam(bool bTeamA, bool bRearm)
    {
        ZVCUtil.SetGameobjectActive(m_Rearmament_Green, bTeamA && bRearm);
        ZVCUtil.SetGameobjectActive(m_Rearmament_Red, !bTeamA && bRearm);
        ZVCUtil.SetGameobjectActive(m_TeamColor_Green, bTeamA && !bRearm);
        ZVCUtil.SetGameobjectActive(m_TeamColor_Red, !bTeamA && !bRearm);
    }
}
