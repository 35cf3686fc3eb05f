namespace Skyline.Movement.Anchors;

/// <summary>All enabled web anchors.</summary>
public interface IWebHandlesProvider
{
    IReadOnlyCollection<IWebHandle> All { get; }

    void Add(IWebHandle handle);

    void Remove(IWebHandle handle);
}
