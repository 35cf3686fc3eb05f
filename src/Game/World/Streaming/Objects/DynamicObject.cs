/*
 * Tracks one body's cell and turns the cell's state into the object's own life cycle. Leaving the
 * active area starts a countdown; returning or being disabled stops it, and its end reports
 * ReadyToDisable, upon which the owner is expected to call Disable.
 */
using System.Collections;
using Skyline.Engine.Core;
using Skyline.Utilities.Coroutines;
using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming.Objects;

/// <inheritdoc cref="IDynamicObject"/>
public sealed class DynamicObject(DynamicObjectGroupId group, float disableDuration) : IDynamicObject
{
    private readonly CoroutineContainer _timer = new();

    public event Action<DynamicObjectState, IDynamicObject>? OnStateChanged;

    public DynamicObjectGroupId GroupId { get; } = group;

    public DynamicObjectState State { get; private set; }

    public float DisablingTimer { get; private set; }

    public IGridCell? CurrentCell { get; private set; }

    public void MoveToCell(IGridCell? gridCell)
    {
        // Leaving the old cell first keeps the object counted in one cell at a time.
        CurrentCell?.RemoveDynamicObject(GroupId, this);
        CurrentCell = gridCell;
        if (gridCell is not null)
        {
            gridCell.AddDynamicObject(GroupId, this);
            CellSetState(gridCell.State);
        }
    }

    public void Disable()
    {
        MoveToCell(null);
        SetState(DynamicObjectState.Disabled);
    }

    public void CellSetState(GridCellState state)
    {
        if (state == GridCellState.Active)
        {
            SetState(DynamicObjectState.InActiveArea);
        }
        else if (State == DynamicObjectState.InActiveArea)
        {
            // Only an object from the active area starts to leave, so moving between inactive
            // cells does not restart the countdown.
            SetState(DynamicObjectState.LeaveActiveArea);
        }
    }

    private void SetState(DynamicObjectState state)
    {
        if (state == State)
        {
            return;
        }

        State = state;
        OnStateChanged?.Invoke(state, this);

        // A handler may have changed the state again.
        if (State == DynamicObjectState.LeaveActiveArea)
        {
            _timer.Start(CountDown());
            // LeaveActiveArea is thus reported once per departure, which lets a listener lower its
            // count exactly once.
            SetState(DynamicObjectState.AwayOfActiveArea);
        }
        else if (State is DynamicObjectState.InActiveArea or DynamicObjectState.Disabled)
        {
            _timer.Stop();
            DisablingTimer = 0f;
        }
    }

    private IEnumerator CountDown()
    {
        // The timer advances by frame time and must exceed the duration, so even a duration of 0
        // waits for one frame.
        for (DisablingTimer = 0f; DisablingTimer <= disableDuration; DisablingTimer += Runtime.Current.Clock.FrameTime)
        {
            yield return null;
        }

        SetState(DynamicObjectState.ReadyToDisable);
    }
}
