/*
 * Checks how the grid service publishes the cells around an observer, and how a group of dynamic
 * objects fills and leaves them. The fixture itself is the service's configuration and observer,
 * so MoveTo just sets Position and ticks. A move into another cell brings three notifications, for
 * new, perimeter and active cells. They go to _published and, once StartGroup has subscribed it,
 * to the group, which spawns on them; Play runs the clock that retires objects.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.World.Streaming;
using Skyline.World.Streaming.Grid;
using Skyline.World.Streaming.Objects;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.Tests.World.Streaming;

public sealed class StreamingTests : IDisposable, ISceneGridConfiguration, ISceneGridObserver
{
    private readonly Runtime _runtime = new(new ManualTimeSource());
    private readonly List<(GridCellGroupState State, int Count)> _published = [];
    private readonly SceneGridService _service;

    public StreamingTests()
    {
        _service = new SceneGridService(this);
        _service.OnCellGroupStateChanged += (state, cells) => _published.Add((state, cells.Count));
        _service.SetObserver(this);
        _service.SetActive(true);
    }

    public float CellSize => 4f;

    public float ChunkSize => 16f;

    public float ActivateCellDistance { get; private set; } = 10f;

    public bool DisableTick { get; set; }

    public Vector3 Position { get; private set; }

    public void Dispose() => _runtime.Dispose();

    /// <summary>
    /// The observer is in column 5, row 5. The active cells are those whose offset (i, j) satisfies
    /// i² + j² &lt;= n², with n the distance in whole cells: 3 gives n = 0 and 1 cell, 10 gives 2
    /// and 13, 16 gives 4 and 49.
    /// </summary>
    [Theory]
    [InlineData(3f, 1, 0)]
    [InlineData(10f, 13, 8)]
    [InlineData(16f, 49, 28)]
    public void The_circle_and_its_outer_ring_are_published_in_order(float distance, int active, int perimeter)
    {
        ActivateCellDistance = distance;
        _service.SetGrid(CreateGrid());
        MoveTo(21f);
        Assert.Equal([active, perimeter, active], _published.Select(notification => notification.Count));
        Assert.Equal(
            [GridCellGroupState.NewActivated, GridCellGroupState.ActiveOnPerimeter, GridCellGroupState.Active],
            _published.Select(notification => notification.State));
    }

    [Fact]
    public void Only_crossing_into_another_cell_or_off_the_grid_publishes()
    {
        var grid = CreateGrid();
        _service.SetGrid(grid);
        foreach (var x in new[] { 20f, 23.9f, 24f, -1f, -2f })
        {
            MoveTo(x);
        }

        // 20 and 23.9 share column 5, so only the first publishes. Column 6 brings 5 new cells
        // into a circle of 13. Leaving the grid publishes three empty groups once, and -2 adds
        // nothing.
        Assert.Equal([13, 8, 13, 5, 8, 13, 0, 0, 0], _published.Select(notification => notification.Count));
        Assert.All(grid.Cells.Cast<IGridCell>(), cell => Assert.Equal(GridCellState.Disabled, cell.State));
        // The height plays no part: x 119 and z 43 fall into the last cell.
        Assert.True(_service.TryGetCell(new Vector3(119f, 50f, 43f), out var last) && last == grid.Cells[29, 10]);
    }

    [Fact]
    public void An_object_is_retired_only_after_staying_away_for_the_whole_delay()
    {
        var group = StartGroup(preferred: 4, max: 4);
        // With nothing wanted, no new objects replace the old ones and the count shows removals
        // alone.
        group.Config.PreferredObjectsAmount = 0;
        // Away, back and away again for 0.8 s each. If the return did not restart the 1 s delay,
        // the second absence would bring it to 1.6 s and the objects would be gone. The 0.4 s
        // after the loop makes 1.2 s in one stretch.
        foreach (var x in new[] { 100f, 21f, 100f })
        {
            MoveTo(x);
            Play(group, seconds: 0.8f);
            Assert.Equal(4, group.Bodies.Count);
        }

        Play(group, seconds: 0.4f);
        Assert.Equal((0, 0, 0), (group.Bodies.Count, group.EnabledObjectsCount, group.ActiveObjectsInActiveArea));
    }

    /// <summary>
    /// No time passes, so the delay retires nothing. In the first case 10 new objects leave room
    /// for 2 old ones under the maximum of 12. In the second 4 old and 4 new make 8. In the third
    /// 13 cells with 2 each hold only 26 of the 40 wanted.
    /// </summary>
    [Theory]
    [InlineData(10, 12, 10, 12)]
    [InlineData(4, 12, 4, 8)]
    [InlineData(40, 60, 26, 46)]
    public void A_move_fills_the_new_area_within_the_limits_of_group_and_cell(int preferred, int max, int inside, int all)
    {
        var group = StartGroup(preferred, max);
        MoveTo(100f);
        Assert.Equal((inside, all, all), (group.ActiveObjectsInActiveArea, group.EnabledObjectsCount, group.Bodies.Count));
        group.Clear();
        Assert.Equal((0, 0, 0), (group.ActiveObjectsInActiveArea, group.EnabledObjectsCount, group.Bodies.Count));
    }

    private void MoveTo(float x)
    {
        Position = new Vector3(x, 0f, 21f);
        _service.Tick();
    }

    private void Play(Group group, float seconds)
    {
        for (var frame = 0; frame < seconds * 50f; frame++)
        {
            group.UpdatePositions(_service);
            _runtime.Frame(0.02f);
        }
    }

    private Group StartGroup(int preferred, int max)
    {
        var group = new Group(new DynamicObjectGroupConfig
        {
            Id = SceneGridUtility.CarDynamicObjectGroup,
            PreferredObjectsAmount = preferred,
            MaxObjectsAmount = max,
            MaxObjectsOnCell = 2,
            DelayBeforeRemove = 1f,
        });
        // Has to come before the tick in MoveTo, which publishes the first cells to spawn in.
        _service.OnCellGroupStateChanged += group.OnCellGroupStateChanged;
        _service.SetGrid(CreateGrid());
        MoveTo(21f);
        return group;
    }

    private SceneGrid CreateGrid()
    {
        var cells = new IGridCell[30, 11];
        for (var i = 0; i < cells.Length; i++)
        {
            // The index runs along z first: i = 40 becomes x 3, z 7.
            var (x, z) = Math.DivRem(i, 11);
            cells[x, z] = new GridCell(new GridCellId($"{i}"), new Vector3(x, 0f, z) * CellSize, CellSize);
            cells[x, z].AddSpawnSegment(SceneGridUtility.CarDynamicObjectGroup, new Spot(cells[x, z].CenterPosition));
        }

        return new SceneGrid(cells, CellSize, ChunkSize);
    }

    private sealed record Spot(Vector3 Position) : ISpawnAreaSegment;

    private sealed class Group : AbstractDynamicObjectGroup<Spot>
    {
        public Group(DynamicObjectGroupConfig config) : base(config) => Config = config;

        public DynamicObjectGroupConfig Config { get; }

        public List<Spot> Bodies { get; } = [];

        protected override Spot Spawn(IReadOnlyList<ISpawnAreaSegment> segments)
        {
            // Objects in one cell share the same Spot, which is then listed several times. Remove
            // takes out one entry per call, so the count stays right.
            Bodies.Add((Spot)segments[0]);
            return Bodies[^1];
        }

        protected override void DisableDynamicObjectReference(Spot body) => Assert.True(Bodies.Remove(body));

        protected override Vector3 GetPosition(Spot body) => body.Position;
    }
}
