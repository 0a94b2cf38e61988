/*
 * Multiplies one shared tint into a group of images and sprites. OnCreated collects them with
 * their own colours and sets the tint to white. SetColor changes the four channels at once or over
 * time, and while a channel is still moving, OnFrame advances it and repaints the pictures through
 * UpdateColor.
 */
namespace Veltrane.Client;

/// <summary>Tints all pictures on and below its object, over their own colours. Pictures that come later are left alone.</summary>
public sealed class ZVCComGroupColor : Component
{
    const float Keep = -1;

    readonly List<(Drawable Picture, Color Own)> pictures = [];

    /// <summary>Red, green, blue and alpha.</summary>
    readonly ZVMTrackingFloat[] channels = [new(), new(), new(), new()];

    /// <param name="fTime">Seconds until the tint is reached.</param>
    public void SetColor(Color color, float fTime = 0) => SetColor(color.R, color.G, color.B, color.A, fTime);

    /// <param name="fR">-1 keeps a channel as it is.</param>
    /// <inheritdoc cref="SetColor(Color, float)"/>
    public void SetColor(float fR, float fG, float fB, float fA, float fTime = 0)
    {
        var hasChanged = false;
        ReadOnlySpan<float> tint = [fR, fG, fB, fA];
        for (var i = 0; i < tint.Length; i++)
        {
            var wanted = tint[i];
            // A channel already at the wanted value is skipped, and if that holds for all four,
            // nothing is repainted.
            if (wanted == Keep || wanted == channels[i].GetNowValue())
            {
                continue;
            }

            hasChanged = true;
            if (fTime == 0)
            {
                channels[i].SetNowValue(wanted);
            }
            else
            {
                // Only sets the goal; OnFrame moves the value towards it.
                channels[i].SetTracking(wanted, fTime, TRACKING_DATA_TYPE.TDT_NORMAL);
            }
        }

        if (hasChanged)
        {
            UpdateColor();
        }
    }

    protected override void OnCreated()
    {
        foreach (
            var picture in Object
                .GetComponentsBelow<Drawable>(withInactive: true)
                .Where(static picture => picture is Image or SpriteRenderer)
        )
        {
            pictures.Add((picture, picture.Color));
        }

        // Comes after the pictures are collected and leaves each channel at 1, the factor that
        // keeps their own colours.
        SetColor(Color.White);
    }

    protected override void OnFrame()
    {
        var isTracking = false;
        foreach (var channel in channels)
        {
            channel.Update(Time.Delta);
            isTracking |= channel.IsTracking();
        }

        if (isTracking)
        {
            UpdateColor();
        }
    }

    void UpdateColor()
    {
        var tint = new Color(channels[0].GetNowValue(), channels[1].GetNowValue(), channels[2].GetNowValue(), channels[3].GetNowValue());
        foreach (var (picture, own) in pictures)
        {
            // Starts from the stored colour, so repainting does not darken a picture further: its
            // own alpha of 0.5 under a tint of 0.5 gives 0.25 each time.
            picture.Color = own * tint;
        }
    }
}
