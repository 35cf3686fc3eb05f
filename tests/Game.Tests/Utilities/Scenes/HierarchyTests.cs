/*
 * Pins down how scene objects change places among their siblings, how they are switched and
 * cleared in bulk, and how layer masks translate to layers. No game has to run, as the results can
 * be read right after the calls.
 */
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Scenes;

namespace Skyline.Tests.Utilities.Scenes;

public class HierarchyTests
{
    [Fact]
    public void Siblings_change_their_order()
    {
        var parent = new SceneObject("parent");
        var (a, b, c) = (new SceneObject("a", parent), new SceneObject("b", parent), new SceneObject("c", parent));
        // Up sends a child to the end of the list and down to its start; the last move puts a
        // directly before its target.
        a.UpOnHierarchy();
        Assert.Equal("bca", Order());
        c.DownOnHierarchy();
        Assert.Equal("cba", Order());
        a.UnderTargetOnHierarchy(c);
        Assert.Equal("acb", Order());

        // The null has to be skipped without ending the loop, or b would stay active.
        new[] { a, null, b }.SetActive(false);
        Assert.Equal((false, true), (b.IsActive, c.IsActive));
        Assert.Empty(parent.Clear().Children);

        string Order() => string.Concat(parent.Children.Select(static child => child.Name));
    }

    /// <summary>
    /// 12 is 8 + 4, so its highest bit is 3. An empty mask gives 31, just like one with bit 31 set.
    /// </summary>
    [Theory]
    [InlineData(0u, 31)]
    [InlineData(12u, 3)]
    [InlineData(0x8000_0001u, 31)]
    public void The_highest_layer_stands_for_a_mask(uint bits, int layer) => Assert.Equal(layer, new LayerMask(bits).ToLayer());

    [Fact]
    public void Layer_31_is_in_no_mask()
    {
        Assert.True(LayerMask.Of(3).Includes(3));
        Assert.False(LayerMask.Of(3).Includes(2) || LayerMask.All.Includes(31));
    }
}
