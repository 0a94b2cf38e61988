using System.Numerics;

namespace Veltrane.Client;

/// <summary>The name over the head of somebody's guest. Where two would overlap, that of the later guest rises above the other.</summary>
public sealed class ZVCUIComOfficeFriendInfo : Component
{
    const float Gap = 4;
    const float RisePerSecond = 160;

    public Label m_lbFriendInfo = null!;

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
        risen += Math.Clamp(RiseAboveOthers() - risen, -step, step);
        Object.AnchoredPosition = Object.AnchoredPosition with { Y = height + risen };
    }

    float RiseAboveOthers()
    {
        var place = Object.GetWorldRect();
        var scale = place.Height / Object.Size.Y;
        place = place with { Min = place.Min - new Vector2(0, risen * scale) };
        var lowest = place.Bottom;
        foreach (var other in NamesOfEarlierGuests().OrderBy(static name => name.Bottom))
        {
            if (!place.Intersect(other).IsEmpty)
            {
                place = place with { Min = new Vector2(place.Left, other.Top + (Gap * scale)) };
            }
        }

        return (place.Bottom - lowest) / scale;
    }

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
