/*
 * Lays out the layouts of the common effects bundle in rows of seven with their names below, and
 * replays them by a timer. Show gives each effect a holder with a Repeated component, which hides
 * and shows the effect at intervals; the holders keep their own time.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>The effects of battles, each played again and again.</summary>
sealed class EffectsPage : GalleryPage
{
    const int Columns = 7;

    public override string Name => "EFFECTS";

    /// <summary>
    /// A little more than the 1.2 seconds between two starts, so a picture catches the effects soon
    /// after their second start.
    /// </summary>
    public override float Settles => 1.28f;

    public override void Show(SceneObject stage)
    {
        var names = GalleryContent.Game.NamesOf<Layout>("ab_fx_common").ToList();
        for (var i = 0; i < names.Count; i++)
        {
            // Effect 9 stands in column 2 of row 1, at (-270, 0).
            var place = new Vector2(-810 + (i % Columns * 270), 330 - (i / Columns * 330));
            var holder = new SceneObject(names[i], stage) { AnchoredPosition = place };
            // The timer sits on the holder and not on the effect, so it goes on running while the
            // effect is hidden.
            holder.Attach(new Repeated { Effect = AssetSource.Load<Layout>("ab_fx_common", names[i])!.Create(holder) });
            new SceneObject("Caption", stage) { AnchoredPosition = place - new Vector2(0, 130), SizeDelta = new Vector2(240, 24) }.Attach(
                new Label
                {
                    Text = names[i],
                    Size = 19,
                    Align = TextAlign.MiddleCenter,
                }
            );
        }
    }

    sealed class Repeated : Component
    {
        /// <summary>
        /// Seconds until the next start; beginning at zero, it lets the effect start as soon as any
        /// time has passed.
        /// </summary>
        float left;

        public SceneObject Effect { get; set; } = null!;

        protected override void OnFrame()
        {
            left -= Time.Delta;
            if (left < 0)
            {
                left = 1.2f;
                // Hiding and showing again makes the effect begin anew, without creating another
                // copy.
                Effect.Hide();
                Effect.Show();
            }
        }
    }
}
