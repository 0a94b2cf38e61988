namespace Veltrane.Model;

/// <summary>A row with a second pass, after every table has been joined and the server's intervals are known.</summary>
public interface IZVMTempletEx : IZVMTemplet
{
    void PostJoin();
}
