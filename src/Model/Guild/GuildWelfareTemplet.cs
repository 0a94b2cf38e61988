namespace Veltrane.Model;

public sealed partial class GuildWelfareTemplet : IZVMTemplet
{
    public int ID;
    public int CompanyBuffID;
    public int CompanyBuffGroupID;

    public int Key => ID;
}
