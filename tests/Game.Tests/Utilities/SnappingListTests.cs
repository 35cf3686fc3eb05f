using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Utilities.Scrolling;

namespace Skyline.Tests.Utilities;

public sealed class SnappingListTests : IDisposable
{
    private readonly Runtime _runtime = new(new ManualTimeSource());

    public void Dispose() => _runtime.Dispose();

    [Theory]
    [InlineData(-40f, 1)]
    [InlineData(-50f, 1)]
    [InlineData(-60f, 2)]
    [InlineData(130f, 0)]
    public void A_moved_list_settles_on_the_nearest_element(float move, int selected)
    {
        var list = CreateList();
        list.SetIndexAndPosition(1);
        list.MoveScrollContainer(move);
        for (var frame = 0; frame < 10; frame++)
        {
            _runtime.Frame(0.1f);
        }

        Assert.Equal((selected, 150f - 100f * selected), (list.SelectedElementId, list.ScrollContainer.AnchoredPosition.X));
    }

    [Fact]
    public void A_list_resists_being_pulled_past_its_end()
    {
        var list = CreateList();
        list.SetIndexAndPosition(7);
        list.MoveScrollContainer(80f);
        list.MoveScrollContainer(10f);
        Assert.Equal(82f, list.MinDistance, 0.01f);
    }

    private TriggerScrollController CreateList()
    {
        var root = new SceneObject("List");
        root.Add<Element>();
        var list = root.Add(new TriggerScrollController
        {
            ScrollContainer = UiKit.Node(root.Require<Element>(), "Container"),
            ScrollElement = UiKit.Template("Element", static _ => new Card()),
            Settings = new()
            {
                Aligment = AligmentType.Horizontal,
                ElementDistance = 100f,
                ScrollSpeed = 600f,
                EnableCenterSelected = true,
            },
        });
        _runtime.Scenes.Add(root);
        list.InitScrollContainer([1, 2, 3, 4]);
        return list;
    }

    private sealed class Card : ScrollElementButtonController;
}
