/*
 * Checks two account rules: how long a nickname counts and whether it is accepted, and which store
 * ID, short name and system follow from a market name.
 */
namespace Veltrane.Model.Tests;

public class AccountTests
{
    /// <summary>
    /// Hangul counts two and ÿ still one. The emoji is two UTF-16 chars of two each, so 4. Players
    /// may use 4 to 16; the server also takes 18 but refuses 3.
    /// </summary>
    [Theory]
    [InlineData("abc", 3, false, false)]
    [InlineData("abcd", 4, true, true)]
    [InlineData("가나", 4, true, true)]
    [InlineData("가나다라마바사아", 16, true, true)]
    [InlineData("가나다라마바사아자", 18, false, true)]
    [InlineData("ÿÿÿ", 3, false, false)]
    [InlineData("😀", 4, true, true)]
    [InlineData("", 0, false, false)]
    public void Wide_letters_count_twice_in_a_nickname(string name, int length, bool forPlayer, bool forServer)
    {
        Assert.Equal(length, ZVM_USER_COMMON.GetNickNameLength(name));
        Assert.Equal((forPlayer, forServer), (ZVM_USER_COMMON.CheckNickName(name), ZVM_USER_COMMON.CheckNickNameForServer(name)));
    }

    /// <summary>
    /// The comparison respects case, so the lower-case name falls to ID 0 just as null does.
    /// </summary>
    [Theory]
    [InlineData("Google Play Store", 1, "GPS", ClientOsType.Android)]
    [InlineData("Apple App Store", 2, "AAS", ClientOsType.iOS)]
    [InlineData("One Store", 3, "ONE", ClientOsType.Android)]
    [InlineData("WINDOWS", 200, "", ClientOsType.Windows)]
    [InlineData("google play store", 0, "", ClientOsType.Unknown)]
    [InlineData(null, 0, "", ClientOsType.Unknown)]
    public void A_store_is_known_by_its_exact_name(string? name, short id, string shortName, ClientOsType system)
    {
        var data = new ZVMUserMobileData { m_MarketId = name };
        Assert.Equal((id, shortName, system), (data.GetMarketID(), data.GetMarketStrID(), data.GetOsType()));
        // ID 0 cannot lead back to the name given, only to Unknown.
        Assert.Equal(id == 0 ? "Unknown" : name, ZVMUserMobileData.GetMarketStr(id));
    }
}
