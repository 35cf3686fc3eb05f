namespace Skyline.Movement.Anchors;

/// <summary>All web anchors that are switched on.</summary>
public interface IWebHandlesProvider
{
    IReadOnlyCollection<IWebHandle> All { get; }

    void Add(IWebHandle handle);

    void Remove(IWebHandle handle);
}
