namespace Veltrane.Engine;

/// <summary>What a layout says about a figure, and the figure made from it when somebody first needs it.</summary>
sealed class FigureStart
{
    SkeletonFigure? figure;

    public SkeletonData? Data
    {
        get;
        set
        {
            if (!ReferenceEquals(field, value))
            {
                field = value;
                Forget();
            }
        }
    }

    public string Skin { get; set; } = SkeletonData.DefaultSkin;

    public string Animation { get; set; } = "";

    public bool Loop { get; set; } = true;

    /// <summary>Null without data.</summary>
    public SkeletonFigure? Figure => figure ??= Data is null ? null : Make(Data);

    public void Forget() => figure = null;

    SkeletonFigure Make(SkeletonData data)
    {
        var made = new SkeletonFigure(data);
        made.Skeleton.SetSkin(Skin);
        if (Animation.Length > 0)
        {
            made.State.SetAnimation(0, Animation, Loop);
        }

        return made;
    }
}
