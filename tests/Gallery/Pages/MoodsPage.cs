/*
 * Creates the same character once for each mood, in rows of five, and loops a different animation
 * on each copy.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Characters as screens have them, in their moods.</summary>
sealed class MoodsPage : GalleryPage
{
    const int Columns = 5;

    /// <summary>
    /// Each entry must be the name of an animation in the character's skeleton.
    /// </summary>
    static readonly string[] Moods = ["TOUCH", "PRIDE", "SURPRISE", "CONFUSION", "HATE", "TIRED", "HURT", "LAUGH", "DESPAIR", "SKILL"];

    public override string Name => "MOODS";

    public override float Settles => 0.72f;

    public override void Show(SceneObject stage)
    {
        for (var i = 0; i < Moods.Length; i++)
        {
            var character = AssetSource.Load<Layout>("AB_UNIT_ILLUST_MAREN", "AB_UNIT_ILLUST_MAREN")!.Create(stage);
            // For i = 7 the column is 2 and the row 1, which gives x = 0 and y = -260.
            character.AnchoredPosition = new Vector2(-740 + (i % Columns * 370), 240 - (i / Columns * 500));
            character.LocalScale = new Vector3(0.42f);
            character.GetComponentBelow<SkeletonGraphic>()!.State!.SetAnimation(0, Moods[i], loop: true);
        }
    }
}
