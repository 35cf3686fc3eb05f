namespace Skyline.Movement.Anchors;

/// <inheritdoc cref="IWebHandlesProvider"/>
public sealed class WebHandlesProvider : IWebHandlesProvider
{
    private readonly HashSet<IWebHandle> _handles = [];

    public IReadOnlyCollection<IWebHandle> All => _handles;

    public void Add(IWebHandle handle) => _handles.Add(handle);

    public void Remove(IWebHandle handle) => _handles.Remove(handle);
}
