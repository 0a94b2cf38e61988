using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Units as battles have them, attacking again and again with the effects that their movements switch on.</summary>
sealed class AttacksPage : GalleryPage
{
    const int Columns = 6;

    static readonly string[] Units = ["MAREN", "LUCAN", "NOOR", "SUNA", "MIRA", "OLD_DOROTHY", "KITE", "YUL", "PIKE", "CROW", "NIGHT_MAYOR", "HUSK"];

    public override string Name => "ATTACKS";

    public override float Settles => 2f;

    public override void Show(SceneObject stage)
    {
        for (var i = 0; i < Units.Length; i++)
        {
            var asset = "AB_UNIT_" + Units[i];
            var unit = AssetSource.Load<Layout>(asset, asset)!.Create(stage);
            unit.AnchoredPosition = new Vector2(-800 + (i % Columns * 310), 90 - (i / Columns * 440));
            unit.Attach(new Fighter());
        }
    }

    sealed class Fighter : Component
    {
        SkeletonAnimation figure = null!;
        SceneObject effects = null!;

        protected override void OnCreated()
        {
            (figure, effects) = (Object.GetComponentBelow<SkeletonAnimation>()!, Object.Find("VFX")!);
            figure.State!.Event += (_, key) => SwitchOn(key.Text.Split(':'));
            figure.State.Complete += _ => figure.State.SetAnimation(0, "ATTACK", loop: false);
            figure.State.SetAnimation(0, "ATTACK", loop: false);
        }

        /// <summary>The effect's name, and mostly the bone that it belongs to.</summary>
        void SwitchOn(string[] words)
        {
            if (effects.Find(words[0]) is not { } effect)
            {
                LogOnce.Error($"{Object.Name} has no effect {words[0]}");
                return;
            }

            if (words.Length > 1 && figure.Skeleton!.FindBone(words[1]) is { } bone)
            {
                effect.LocalPosition = new Vector3(bone.Position, effect.LocalPosition.Z);
            }

            effect.Hide();
            effect.Show();
        }
    }
}
