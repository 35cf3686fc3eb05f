/*
 * Checks how a scrolling list snaps to its elements, resists at its ends and follows the pointer.
 * CreateList builds a horizontal list of four cards, 100 apart and centred, so element i is
 * selected with the container at 150 - 100 * i. The tests place the list, move it by call or by
 * pointer, and then run frames to let it settle.
 */
using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Utilities.Scrolling;

namespace Skyline.Tests.Utilities;

public sealed class SnappingListTests : IDisposable
{
    private readonly Runtime _runtime = new(new ManualTimeSource());

    public void Dispose() => _runtime.Dispose();

    /// <summary>
    /// From element 1 at 50, a move of -40 ends at 10, which is nearer to 50 than to -50. A move of
    /// -50 ends midway and the old element wins, -60 passes the middle, and 130 goes beyond the
    /// first element.
    /// </summary>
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
        // There is no element 7. The list lands on the first one, as the positive moves below pull
        // it past that end.
        list.SetIndexAndPosition(7);
        list.MoveScrollContainer(80f);
        list.MoveScrollContainer(10f);
        // The first 80 count in full, but the next 10 add just 2 because the list is already past
        // its end.
        Assert.Equal(82f, list.MinDistance, 0.01f);
    }

    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 1)]
    public void A_polling_list_follows_the_held_pointer_while_it_is_active(bool isActive, int selected)
    {
        var list = CreateList(polls: true);
        list.SetIndexAndPosition(1);
        list.Active = isActive;
        _runtime.Input.Set(MouseButton.Left, true);
        // Drags left through thirty positions, far enough to reach the last element from the
        // second; an inactive list must stay on the second.
        for (var x = 600f; x > 0f; x -= 20f)
        {
            _runtime.Input.MovePointer(new Vector2(x, 0f), Vector2.Zero);
            _runtime.Frame(0.02f);
        }

        _runtime.Input.Set(MouseButton.Left, false);
        for (var frame = 0; frame < 10; frame++)
        {
            _runtime.Frame(0.1f);
        }

        Assert.Equal((selected, 0f), (list.SelectedElementId, list.MinDistance));
    }

    private TriggerScrollController CreateList(bool polls = false)
    {
        var root = new SceneObject("List");
        var container = UiKit.Node(root.Add<Canvas>(), "Container");
        var card = UiKit.Template("Element", static _ => new Card());
        var settings = new ScrollSettings
        {
            Aligment = AligmentType.Horizontal,
            ElementDistance = 100f,
            ScrollSpeed = 600f,
            EnableCenterSelected = !polls,
        };
        // Both kinds fit one variable because the polling controller is also a
        // TriggerScrollController.
        var list = root.Add(polls
            ? new ScrollController { ScrollContainer = container, ScrollElement = card, Settings = settings }
            : new TriggerScrollController { ScrollContainer = container, ScrollElement = card, Settings = settings });
        _runtime.Scenes.Add(root);
        // The items are handed over once the root is in the scene; four of them give the positions
        // from 150 down to -150.
        list.InitScrollContainer([1, 2, 3, 4]);
        return list;
    }

    private sealed class Card : ScrollElementButtonController;
}
