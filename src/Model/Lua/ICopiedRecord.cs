namespace Veltrane.Model;

public interface ICopiedRecord<in TSelf>
{
    /// <summary>Becomes equal to the source without sharing parts that could change.</summary>
    void DeepCopyFromSource(TSelf source);
}
