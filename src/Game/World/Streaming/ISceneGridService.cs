using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming;

/// <summary>Keeps the cells within a circle around an observer active.</summary>
public interface ISceneGridService
{
    void SetActive(bool state);

    void SetGrid(ISceneGrid grid);

    void RemoveGrid();

    void SetObserver(ISceneGridObserver observer);
}
