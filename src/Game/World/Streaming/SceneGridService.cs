using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Utilities;
using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming;

/// <inheritdoc cref="ISceneGridService"/>
public sealed class SceneGridService(ISceneGridConfiguration gridConfiguration) : ISceneGridService, IGridCellProvider, ITick
{
    /// <summary>The perimeter ring begins at this share of the radius, which leaves it half of the circle's area.</summary>
    private const float PerimeterStart = 0.70710677f;

    private readonly List<IGridCell> _activeCells = [];
    private readonly HashSet<IGridCell> _perimeterCells = [];
    private readonly HashSet<IGridCell> _lastActivatedCells = [];
    private readonly HashSet<IGridCell> _newActivatedCells = [];
    private bool _isActive;
    private ISceneGridObserver? _observer;
    private IGridCell? _currentObserverCell;
    private int _activeAreaRadius;
    private int _sqrRadiusToPerimeter;

    public event Action<GridCellGroupState, IReadOnlyCollection<IGridCell>>? OnCellGroupStateChanged;

    public ISceneGrid? Grid { get; private set; }

    public void SetActive(bool state) => _isActive = state;

    public void SetGrid(ISceneGrid grid)
    {
        RemoveGrid();
        Grid = grid;
        grid.Reset();
        _activeAreaRadius = (int)(gridConfiguration.ActivateCellDistance / grid.CellSize);
        var innerRadius = _activeAreaRadius * PerimeterStart;
        _sqrRadiusToPerimeter = (int)(innerRadius * innerRadius);
    }

    public void RemoveGrid()
    {
        DisableAllCells();
        Grid = null;
        _currentObserverCell = null;
    }

    public void SetObserver(ISceneGridObserver observer) => _observer = AssertUtils.Required(observer);

    public bool TryGetCell(Vector3 position, [NotNullWhen(true)] out IGridCell? cell)
    {
        cell = TryGetCellPosition(position, out var x, out var y) ? Grid!.Cells[x, y] : null;
        return cell is not null;
    }

    public void Tick()
    {
        if (!_isActive || _observer is null || Grid is null || gridConfiguration.DisableTick)
        {
            return;
        }

        var position = _observer.Position;
        if (_currentObserverCell?.Rect.Contains(position) == true)
        {
            return;
        }

        if (TryGetCellPosition(position, out var x, out var y))
        {
            _currentObserverCell = Grid.Cells[x, y];
            ClearSets();
            ActivateAround(Grid.Cells, x, y);
            ReplaceActiveCells();
        }
        else
        {
            _currentObserverCell = null;
            DisableAllCells();
        }
    }

    private bool TryGetCellPosition(Vector3 position, out int x, out int y)
    {
        for (var i = 0; i < Grid?.Chunks.Count; i++)
        {
            if (Grid.Chunks[i].TryGetCellPosition(position, out x, out y))
            {
                return true;
            }
        }

        x = 0;
        y = 0;
        return false;
    }

    private void ActivateAround(IGridCell[,] cells, int centerX, int centerY)
    {
        var radius = _activeAreaRadius;
        for (var x = Math.Max(0, centerX - radius); x <= Math.Min(centerX + radius, cells.GetLength(0) - 1); x++)
        {
            for (var y = Math.Max(0, centerY - radius); y <= Math.Min(centerY + radius, cells.GetLength(1) - 1); y++)
            {
                var sqrDistance = (x - centerX) * (x - centerX) + (y - centerY) * (y - centerY);
                if (sqrDistance <= radius * radius)
                {
                    Activate(cells[x, y], isOnPerimeter: sqrDistance > _sqrRadiusToPerimeter);
                }
            }
        }
    }

    private void Activate(IGridCell cell, bool isOnPerimeter)
    {
        _lastActivatedCells.Add(cell);
        if (cell.State != GridCellState.Active)
        {
            cell.State = GridCellState.Active;
            _newActivatedCells.Add(cell);
        }

        if (isOnPerimeter)
        {
            _perimeterCells.Add(cell);
        }
    }

    private void DisableAllCells()
    {
        if (_activeCells.Count > 0)
        {
            ClearSets();
            ReplaceActiveCells();
        }
    }

    private void ClearSets()
    {
        _lastActivatedCells.Clear();
        _newActivatedCells.Clear();
        _perimeterCells.Clear();
    }

    private void ReplaceActiveCells()
    {
        foreach (var cell in _activeCells)
        {
            if (!_lastActivatedCells.Contains(cell))
            {
                cell.State = GridCellState.Disabled;
            }
        }

        _activeCells.Clear();
        _activeCells.AddRange(_lastActivatedCells);
        OnCellGroupStateChanged?.Invoke(GridCellGroupState.NewActivated, _newActivatedCells);
        OnCellGroupStateChanged?.Invoke(GridCellGroupState.ActiveOnPerimeter, _perimeterCells);
        OnCellGroupStateChanged?.Invoke(GridCellGroupState.Active, _activeCells);
    }
}
