/*
 * Checks that numbers follow the culture of the machine while an ISO date keeps one form. The
 * theory makes a culture current, has ShownNumbers take it over, then reads one count through the
 * string table and through a battle damage label. Culture and string table outlive the test
 * instance, so Dispose resets both after each case.
 */
using System.Globalization;

namespace Veltrane.Client.Tests;

public sealed class ShownNumbersTests : IDisposable
{
    readonly CultureInfo cultureBefore = CultureInfo.CurrentCulture;

    public void Dispose()
    {
        CultureInfo.CurrentCulture = cultureBefore;
        ZVCStringTable.Clear();
    }

    [Theory]
    [InlineData("en-US", "5,063,796", "-12.5%")]
    [InlineData("ko-KR", "5,063,796", "-12.5%")]
    [InlineData("de-DE", "5.063.796", "-12,5%")]
    [InlineData("tr-TR", "5.063.796", "-12,5%")]
    [InlineData("fr-FR", "5\u202f063\u202f796", "-12,5%")]
    [InlineData("sv-SE", "5\u00a0063\u00a0796", "-12,5%")]
    [InlineData("ar-SA", "5,063,796", "-12.5%")]
    [InlineData("fa-IR", "5,063,796", "-12.5%")]
    public void Numbers_are_written_as_on_the_machine_and_dates_everywhere_the_same(string machine, string count, string share)
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(machine);
        // It takes no argument, so the machine's culture has to be current before this call.
        ShownNumbers.BeginAsOnThisMachine();
        ZVCStringTable.SetNationalCode(ZVM_NATIONAL_CODE.NNC_ENG);
        ZVCStringTable.AddString(ZVM_NATIONAL_CODE.NNC_ENG, "PRICE", "{0:N0}", false);
        var damage = new Label();
        BattleNumbers.Write(damage, new() { m_FinalDamage = 5_063_796 }, GameOptionDamageNumber.On, isOurs: false);

        Assert.Equal(count, ZVCStringTable.GetString("PRICE@@5063796"));
        Assert.Equal(count, damage.Text);
        Assert.Equal(share, $"{-0.125:0.0%}");
        Assert.Equal("2026-12-30", $"{new DateTime(2026, 12, 30):yyyy-MM-dd}");
    }
}
