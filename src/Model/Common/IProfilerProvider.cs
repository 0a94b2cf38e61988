namespace Veltrane.Model;

/// <summary>Takes the named samples that the rules open and close.</summary>
public interface IProfilerProvider
{
    void BeginSample(string name);

    void EndSample();
}
