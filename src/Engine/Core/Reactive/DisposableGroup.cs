namespace Skyline.Engine.Core.Reactive;

/// <summary>Subscriptions that end together, in the order they were added; the group can be filled again afterwards.</summary>
public sealed class DisposableGroup : IDisposable
{
    private readonly List<IDisposable> _members = [];

    public void Add(IDisposable member) => _members.Add(member);

    public void Dispose()
    {
        var members = _members.ToArray();
        _members.Clear();
        foreach (var member in members)
        {
            member.Dispose();
        }
    }
}
