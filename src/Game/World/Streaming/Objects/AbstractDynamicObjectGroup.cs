/*
 * Keeps a pool of slots, each pairing a reusable DynamicObject with the body it currently tracks.
 * Cell notifications and a timer in UpdatePositions both lead to TrySpawnNewObjects, which makes
 * room if needed and spreads new bodies over the cells. UpdatePositions also moves each object to
 * the cell its body has reached. The objects report state changes back, which adjust the active
 * count or retire the body, and each retirement ends in DisableObject. Subclasses supply the body,
 * its position and its removal.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;
using Skyline.World.Streaming.Grid;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.World.Streaming.Objects;

/// <summary>Spawns on cells that become active and on the perimeter, and retires what stays outside the active area.</summary>
/// <typeparam name="TBody">What an object stands for in the scene.</typeparam>
public abstract class AbstractDynamicObjectGroup<TBody>(DynamicObjectGroupConfig config) : IDynamicObjectsGroup
    where TBody : class
{
    private readonly List<Slot> _slots = [];
    /// <summary>
    /// Holds the provider's own collection, not a copy, so it must not be altered here.
    /// </summary>
    private IReadOnlyCollection<IGridCell> _activePerimeterCells = [];
    private double _nextSpawnAttempt;

    /// <summary>
    /// Counts the slots that have a body, inside the active area or not.
    /// </summary>
    public int EnabledObjectsCount { get; private set; }

    public int ActiveObjectsInActiveArea { get; private set; }

    public void Clear() => _slots.ForEach(DisableObject);

    public void OnCellGroupStateChanged(GridCellGroupState state, IReadOnlyCollection<IGridCell> cells)
    {
        if (state == GridCellGroupState.ActiveOnPerimeter)
        {
            _activePerimeterCells = cells;
        }
        else if (state == GridCellGroupState.NewActivated)
        {
            // Newly active cells are filled at once, without waiting for the spawn timer and even
            // while DisableTick is set.
            TrySpawnNewObjects(cells);
        }
    }

    public void UpdatePositions(IGridCellProvider cellProvider)
    {
        if (config.DisableTick)
        {
            return;
        }

        foreach (var slot in _slots)
        {
            // The cell is looked up only when the body has left its current one. If no cell is
            // found there, the object stays registered in its last cell.
            if (slot.Body is { } body && GetPosition(body) is var position && slot.Object.CurrentCell?.Rect.Contains(position) != true
                && cellProvider.TryGetCell(position, out var cell))
            {
                slot.Object.MoveToCell(cell);
            }
        }

        var now = Runtime.Current.Clock.GameTime;
        if (now >= _nextSpawnAttempt)
        {
            _nextSpawnAttempt = now + config.SpawnTickRate;
            TrySpawnNewObjects(_activePerimeterCells);
        }
    }

    /// <summary>Places a body on one of a cell's segments; null if none has room.</summary>
    protected abstract TBody? Spawn(IReadOnlyList<ISpawnAreaSegment> segments);

    /// <summary>Hands a body back to its service.</summary>
    protected abstract void DisableDynamicObjectReference(TBody body);

    protected abstract Vector3 GetPosition(TBody body);

    /// <summary>Retires the object that holds a body, if there is one.</summary>
    protected void Retire(TBody body)
    {
        if (_slots.Find(slot => slot.Body == body) is { } holder)
        {
            DisableObject(holder);
        }
    }

    protected IEnumerable<T> InSpawnOrder<T>(IEnumerable<T> items) =>
        config.DisableShuffle ? items : items.Shuffle(RandomServiceProvider.GetDefault());

    private void TrySpawnNewObjects(IReadOnlyCollection<IGridCell> cells)
    {
        // With 20 preferred and 12 active the target is 8. If 27 of at most 30 are enabled, only 3
        // are free, so up to 5 objects outside the area are retired. Over 3 cells, the rounded-up
        // division then allows 3 passes.
        var target = config.PreferredObjectsAmount - ActiveObjectsInActiveArea;
        if (cells.Count == 0 || target <= 0)
        {
            return;
        }

        var free = config.MaxObjectsAmount - EnabledObjectsCount;
        if (free < target)
        {
            DisableOldDynamicObjects(target - free);
        }

        SpawnUnits(InSpawnOrder(cells), target, passes: (target + cells.Count - 1) / cells.Count);
    }

    private void SpawnUnits(IEnumerable<IGridCell> cells, int target, int passes)
    {
        // A pass places at most one object on each cell, which spreads them out. Cells that are
        // full or have no room are tried again in the next pass, and the target may remain unmet.
        for (var pass = 0; pass < passes; pass++)
        {
            foreach (var cell in cells)
            {
                if (TrySpawnObject(cell) && --target == 0)
                {
                    return;
                }
            }
        }
    }

    private bool TrySpawnObject(IGridCell cell)
    {
        // Spawn comes last because it yields a live body, which needs a slot to hold it.
        if (cell.GetDynamicObjectsAmount(config.Id) >= config.MaxObjectsOnCell
            || !cell.TryGetSpawnSegment(config.Id, out var segments)
            || GetAvailableSlot() is not { } slot
            || Spawn(segments) is not { } body)
        {
            return false;
        }

        // The body is set before the move, because the move can raise state events and
        // DisableObject ignores a slot without a body.
        slot.Body = body;
        slot.Object.MoveToCell(cell);
        EnabledObjectsCount++;
        return true;
    }

    private Slot? GetAvailableSlot()
    {
        // The pool grows to its limit before emptied slots are reused. Null means that each slot
        // is taken.
        if (_slots.Count >= config.MaxObjectsAmount)
        {
            return _slots.Find(static slot => slot.Body is null);
        }

        var created = new Slot(new DynamicObject(config.Id, config.DelayBeforeRemove));
        // Subscribed once per slot, since the object is kept for reuse.
        created.Object.OnStateChanged += (state, _) => OnObjectStateChanged(state, created);
        _slots.Add(created);
        return created;
    }

    private void OnObjectStateChanged(DynamicObjectState state, Slot slot)
    {
        switch (state)
        {
            case DynamicObjectState.InActiveArea:
                ActiveObjectsInActiveArea++;
                break;
            case DynamicObjectState.LeaveActiveArea:
                ActiveObjectsInActiveArea--;
                break;
            case DynamicObjectState.ReadyToDisable:
                DisableObject(slot);
                break;
        }
    }

    private void DisableOldDynamicObjects(int amount)
    {
        var away = _slots.Where(static slot => slot.Object.State is not (DynamicObjectState.Disabled or DynamicObjectState.InActiveArea));
        // The lowest timers go first, so those that left the area most recently are retired.
        // OrderBy reads all candidates before the first is disabled, so the state changes do not
        // disturb the selection.
        foreach (var slot in away.OrderBy(static slot => slot.Object.DisablingTimer).Take(amount))
        {
            DisableObject(slot);
        }
    }

    private void DisableObject(Slot slot)
    {
        if (slot.Body is not { } body)
        {
            return;
        }

        // Emptied first, because the service may report the removal back to this group.
        slot.Body = null;
        // Disable goes straight to Disabled without reporting LeaveActiveArea, so the active count
        // has to be lowered here, while the old state can still be read.
        if (slot.Object.State == DynamicObjectState.InActiveArea)
        {
            ActiveObjectsInActiveArea--;
        }

        DisableDynamicObjectReference(body);
        slot.Object.Disable();
        EnabledObjectsCount--;
    }

    /// <summary>A reusable object, and its body while it is enabled.</summary>
    private sealed class Slot(DynamicObject dynamicObject)
    {
        public DynamicObject Object { get; } = dynamicObject;

        public TBody? Body { get; set; }
    }
}
