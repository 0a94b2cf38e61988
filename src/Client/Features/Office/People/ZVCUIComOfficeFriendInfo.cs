/*
 * Lifts and fades a guest's name label frame by frame. OnFrame asks how far the label must rise
 * from its resting height to clear the names of earlier guests, goes a limited step towards that,
 * then dims or restores it by whether it covers a face. OnCreated has to find the character and
 * the resting height first; without a character or a room the label returns to rest and to full
 * opacity.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The name over the head of somebody's guest. Where two would overlap, that of the later guest rises above the other; it is faint while it
/// lies over the face of somebody who stands behind.
/// </summary>
public sealed class ZVCUIComOfficeFriendInfo : Component
{
    const float Gap = 4;
    const float RisePerSecond = 160;
    const float FaintAlpha = 0.2f;
    const float AlphaPerSecond = 4;

    /// <summary>The part of somebody's height, from above, that a name may not lie on: sitting people hold their heads lower.</summary>
    const float FaceShare = 0.6f;

    public Label m_lbFriendInfo = null!;
    public OpacityGroup m_opacity = null!;

    ZVCOfficeCharacter? guest;
    float height;
    float risen;

    public void SetData(ZVMUserProfileData? profileData)
    {
        Object.SetActive(profileData is not null);
        if (profileData?.commonProfile is { } profile)
        {
            m_lbFriendInfo.Text = ZVCStringTable.GetString("SI_DP_INGAME_USER_A_NAME_TWO_PARAM", profile.level, profile.nickname);
        }
    }

    protected override void OnCreated() => (guest, height) = (Object.GetComponentAbove<ZVCOfficeCharacter>(), Object.AnchoredPosition.Y);

    protected override void OnFrame()
    {
        Object.StayReadable();
        var step = RisePerSecond * Time.Delta;
        // At 0.02 seconds a frame the step is 3.2, so the label glides up or down instead of
        // jumping.
        risen += Math.Clamp(RiseAboveOthers() - risen, -step, step);
        Object.AnchoredPosition = Object.AnchoredPosition with { Y = height + risen };
        m_opacity.Alpha = Math.Clamp(m_opacity.Alpha + ((HidesFace() ? -1 : 1) * AlphaPerSecond * Time.Delta), FaintAlpha, 1);
    }

    bool HidesFace()
    {
        if (guest is not { m_OfficeBuilding: { } room, m_gpTouchTarget.Object: var own })
        {
            return false;
        }

        var (place, feet) = (Object.GetWorldRect(), own.GetWorldRect().Bottom);
        // Feet higher on the screen mean that one stands behind; the strict comparison leaves out
        // the guest himself.
        return room.GetCharacterEnumerator()
            .Select(static one => one.m_gpTouchTarget?.Object.GetWorldRect() ?? default)
            .Any(body => body.Bottom > feet && !place.Intersect(FaceOf(body)).IsEmpty);
    }

    static Rect FaceOf(Rect body) => new(body.Left, body.Top - (FaceShare * body.Height), body.Width, FaceShare * body.Height);

    float RiseAboveOthers()
    {
        var place = Object.GetWorldRect();
        var scale = place.Height / Object.Size.Y;
        // Takes off its present rise, so that the answer is the same at each stage of the climb;
        // otherwise a label that had got clear would sink back.
        place = place with { Min = place.Min - new Vector2(0, risen * scale) };
        var lowest = place.Bottom;
        // From the lowest up, since being lifted over one name may bring it against the next.
        foreach (var other in NamesOfEarlierGuests().OrderBy(static name => name.Bottom))
        {
            if (!place.Intersect(other).IsEmpty)
            {
                place = place with { Min = new Vector2(place.Left, other.Top + (Gap * scale)) };
            }
        }

        return (place.Bottom - lowest) / scale;
    }

    /// <summary>
    /// Stops at the own guest, so that of two names just one yields and they cannot push each other
    /// up.
    /// </summary>
    IEnumerable<Rect> NamesOfEarlierGuests() =>
        guest?.m_OfficeBuilding is { } room
            ? room.GetCharacterEnumerator()
                .TakeWhile(one => one != guest)
                .Select(static one => one.m_comFriendInfo)
                .OfType<ZVCUIComOfficeFriendInfo>()
                .Where(static name => name.Object.IsActive)
                .Select(static name => name.Object.GetWorldRect())
            : [];
}
