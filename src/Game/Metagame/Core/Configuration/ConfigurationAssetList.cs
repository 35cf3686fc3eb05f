using System.Collections.ObjectModel;

namespace Skyline.Metagame.Core.Configuration;

/// <summary>A configuration list, serialized as a plain JSON array.</summary>
public abstract class ConfigurationAssetList<T> : Collection<T>
{
    private List<T> Entries => (List<T>)Items;

    public void AddRange(IEnumerable<T> entries) => Entries.AddRange(entries);

    public int RemoveAll(Predicate<T> predicate) => Entries.RemoveAll(predicate);
}
