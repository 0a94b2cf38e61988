namespace Veltrane.Engine;

/// <summary>Pictures and tint of one slot over time. No picture stands for the slot's own.</summary>
sealed record SlotTrack(int Slot, (float Time, string? Picture)[] Pictures, string Bundle, Gradient? Tint)
{
    public string? PictureAt(float time)
    {
        string? shown = null;
        foreach (var (start, picture) in Pictures)
        {
            if (start > time)
            {
                break;
            }

            shown = picture;
        }

        return shown;
    }
}
