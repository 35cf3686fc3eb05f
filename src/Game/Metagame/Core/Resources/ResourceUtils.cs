using Skyline.Utilities;

namespace Skyline.Metagame.Core.Resources;

/// <summary>Sums up lists of resources.</summary>
public static class ResourceUtils
{
    /// <summary>Each kind of resource of both lists once, with its whole amount, in the order of their last entries.</summary>
    public static List<IResource> AppendResources(IEnumerable<IResource> list, IEnumerable<IResource> resources)
    {
        AssertUtils.NotNull(list, nameof(list));
        AssertUtils.NotNull(resources, nameof(resources));

        var result = new List<IResource>();
        foreach (var resource in list.Concat(resources))
        {
            var index = result.FindIndex(resource.IsMatch);
            if (index < 0)
            {
                result.Add(resource.Clone());
                continue;
            }

            var sum = Resource.Add(result[index], resource);
            result.RemoveAt(index);
            result.Add(sum);
        }

        return result;
    }
}
