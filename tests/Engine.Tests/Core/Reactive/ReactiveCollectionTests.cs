/*
 * Writes the additions and removals that a collection reports into one list and compares the whole
 * list, so an event too many fails the test just as a missing one does.
 */
using Skyline.Engine.Core.Reactive;

namespace Skyline.Engine.Tests.Core.Reactive;

public class ReactiveCollectionTests
{
    [Fact]
    public void Emits_only_additions_and_removals_with_their_indices()
    {
        var heard = new List<string>();
        var group = new DisposableGroup();
        var collection = new ReactiveCollection<string> { "old" };
        collection.Added.Subscribe(item => heard.Add($"+{item.Value}{item.Index}")).AddTo(group);
        collection.Removed.Subscribe(item => heard.Add($"-{item.Value}{item.Index}")).AddTo(group);

        collection.Add("a");
        collection.Insert(0, "b");
        collection.Remove("old");
        // Removing an unknown item, replacing by index and clearing must all stay silent.
        collection.Remove("unknown");
        collection[0] = "c";
        collection.Clear();
        group.Dispose();
        collection.Add("d");

        Assert.Equal(["+a1", "+b0", "-old1"], heard);
    }
}
