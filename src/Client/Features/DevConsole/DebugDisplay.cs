/*
 * Redraws boxes and labels at the end of each frame from the battle's current state. The switches
 * are static values of the console's battle and system pages, read anew each time, so nobody has
 * to tell this screen of a change. OnLateFrame resets the count of used boxes, DrawUnit and
 * DrawDamageEffects claim boxes through DrawBox, and the boxes left over are hidden.
 */
using System.Numerics;
using static Veltrane.Client.ZVCUIDevConsoleContentGame;

namespace Veltrane.Client;

/// <summary>Draws over the game what the console's switches ask for.</summary>
[ScreenLayout(ZVCUIDevConsoleNew.Bundle, "ZVM_UI_DEBUG_DISPLAY", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class DebugDisplay : SingleScreen<DebugDisplay>
{
    const float EffectBoxSize = 24;
    const float ReachHeight = 16;

    public Label m_lbFrame = null!;

    /// <summary>A frame with a label above it.</summary>
    public SceneObject m_pfbBox = null!;

    /// <summary>
    /// Grows to the largest number needed in one frame and never shrinks; the first usedBoxes of
    /// them belong to the current frame.
    /// </summary>
    readonly List<SceneObject> boxes = [];
    int usedBoxes;
    /// <summary>
    /// Starts at a plausible value, as the label divides by it.
    /// </summary>
    float frameSeconds = 1f / 60;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.NEVER_UNLOAD;

    public override string MenuName => "Debug display";

    /// <summary>Under the console.</summary>
    public static void Start()
    {
        Instance?.Object.Show();
        Instance?.Object.MakeFirst();
    }

    protected override void OnLateFrame()
    {
        const float smoothing = 0.05f;
        // Each frame moves the average by a twentieth, which keeps the number readable: after 1/60
        // s, one frame of 0.1 s gives about 0.0208 s, so 48 instead of 60.
        frameSeconds = float.Lerp(frameSeconds, Time.UnscaledDelta, smoothing);
        m_lbFrame.Text = ZVCUIDevConsoleContentSystem.GetShowDebugFrame() ? $"{1 / frameSeconds:F0} frames a second" : "";
        usedBoxes = 0;
        if (BattleStage.IsRunning && BattleStage.Game is { } game)
        {
            game.GetUnitChain().ForEach(DrawUnit);
            DrawDamageEffects(game);
        }

        // With no battle running usedBoxes is still 0, so this also clears what the last battle
        // left.
        for (var i = 0; i < boxes.Count; i++)
        {
            boxes[i].SetActive(i < usedBoxes);
        }
    }

    /// <summary>
    /// Any kind but the first three lists the buffs, one to a line.
    /// </summary>
    static string Describe(ZVMUnit unit) =>
        GetUnitInfoType() switch
        {
            ZVC_DEV_UNIT_INFO.BASICINFO => $"{unit.m_UnitTemplet?.m_UnitTempletBase?.m_UnitStrID}\n#{unit.m_UnitDataGame.m_GameUnitUID}",
            ZVC_DEV_UNIT_INFO.STAT => $"HP {unit.GetNowHP():F0} / {unit.GetMaxHP():F0}\n"
                + $"ATK {unit.m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_ATK):F0}",
            ZVC_DEV_UNIT_INFO.STATE => $"{unit.GetUnitStateNow()?.m_StateName}\n{unit.m_UnitFrameData.m_fStateTime:F1} s",
            _ => string.Join('\n', unit.m_UnitFrameData.m_dicBuffData.Values.Select(static buff => buff.m_ZVMBuffTemplet?.m_BuffStrID)),
        };

    void DrawUnit(ZVMUnit unit)
    {
        if (unit.m_UnitTemplet is not { } templet)
        {
            return;
        }

        var at = unit.m_UnitSyncData;
        // Depth on the field and height of the jump add up to one vertical coordinate.
        var feet = at.m_PosZ + at.m_JumpYPos;
        if (GetShowDebugCollisionBox() || GetShowDebugUnitInfo())
        {
            var body = new Rect(at.m_PosX - templet.m_UnitSizeX / 2, feet, templet.m_UnitSizeX, templet.m_UnitSizeY);
            // When just the data is wanted, the frame is drawn in the clear colour, because the
            // label needs a box to hang on.
            DrawBox(body, GetShowDebugCollisionBox() ? Palette.Good : Palette.Clear, GetShowDebugUnitInfo() ? Describe(unit) : "");
        }

        foreach (var attack in GetShowDebugAttackBox() ? unit.GetUnitStateNow()?.m_listZVMEventAttack ?? [] : [])
        {
            // A range that reaches behind or ahead of the unit's middle is widened by half a body.
            // With a width of 40, a range of -20 to 100 becomes -40 to 120; a minimum of 30 stays
            // 30.
            var from = attack.m_fRangeMin - (attack.m_fRangeMin < 0 ? templet.m_UnitSizeX / 2 : 0);
            var to = attack.m_fRangeMax + (attack.m_fRangeMax > 0 ? templet.m_UnitSizeX / 2 : 0);
            // Facing left mirrors the range, so its far end becomes the left edge: at 500, -40 to
            // 120 covers 380 to 540, and facing right 460 to 620.
            DrawBox(new Rect(at.m_PosX + (at.m_bRight ? from : -to), feet, to - from, ReachHeight), Palette.Harm, "");
        }
    }

    void DrawDamageEffects(ZVCGameClient game)
    {
        foreach (var effect in GetShowDebugDEInfo() ? game.GetDEManager().LiveEffects : [])
        {
            var at = effect.GetDEData();
            var box = new Rect(at.m_PosX - EffectBoxSize / 2, at.m_PosZ + at.m_JumpYPos, EffectBoxSize, EffectBoxSize);
            DrawBox(box, Palette.Accent, $"{effect.GetTemplet()?.m_DamageEffectID}\n{at.m_DamageCountNow} hits");
        }
    }

    void DrawBox(Rect world, Color color, string text)
    {
        // Copies a new box just when all earlier ones are in use this frame.
        if (usedBoxes == boxes.Count)
        {
            boxes.Add(m_pfbBox.Copy(Object));
        }

        var box = boxes[usedBoxes++];
        // Both corners are converted, so the size follows the camera as well as the position.
        var (min, max) = (ToLocal(world.Min), ToLocal(world.Max));
        (box.AnchoredPosition, box.SizeDelta) = ((min + max) / 2, max - min);
        box.GetComponent<Image>()!.Color = color;
        box.GetChild(0).GetComponent<Label>()!.Text = text;
    }

    Vector2 ToLocal(Vector2 world) => Object.ToLocal(ZVCCamera.GetWorldPosToScreenPos(world.X, world.Y, 0)).AsVector2();
}
