/*
 * Puts twelve units on the stage in two rows of six, each with a shadow at the same place, and
 * keeps them attacking without a timer: the end of one attack starts the next.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Units as battles have them, attacking again and again with the effects that their movements switch on.</summary>
sealed class AttacksPage : GalleryPage
{
    const int Columns = 6;

    static readonly string[] Units =
    [
        "MAREN",
        "LUCAN",
        "NOOR",
        "SUNA",
        "MIRA",
        "OLD_DOROTHY",
        "KITE",
        "YUL",
        "PIKE",
        "CROW",
        "NIGHT_MAYOR",
        "HUSK",
    ];

    public override string Name => "ATTACKS";

    public override float Settles => 2f;

    public override void Show(SceneObject stage)
    {
        for (var i = 0; i < Units.Length; i++)
        {
            var asset = "AB_UNIT_" + Units[i];
            // The remainder gives the column and the quotient the row, so unit 7 stands in column
            // 1 of row 1, at (-490, -350).
            var place = new Vector2(-800 + (i % Columns * 310), 90 - (i / Columns * 440));
            AssetSource.Load<Layout>("ab_unit_game_zvm_unit", "ZVM_UNIT_SHADOW")!.Create(stage).AnchoredPosition = place;
            var unit = AssetSource.Load<Layout>(asset, asset)!.Create(stage);
            unit.AnchoredPosition = place;
            var state = unit.GetComponentBelow<SkeletonAnimation>()!.State!;
            // Attacks run unlooped on track 0, so this handler has to be in place to start the
            // following one.
            state.Complete += _ => state.SetAnimation(0, "ATTACK", loop: false);
            state.SetAnimation(0, "ATTACK", loop: false);
        }
    }
}
