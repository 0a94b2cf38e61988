namespace Veltrane.Packer;

/// <summary>Looks for one kind of mistake. Each class of this kind is found by itself.</summary>
public interface IContentCheck
{
    void Run(CheckedContent content, Findings findings);
}
