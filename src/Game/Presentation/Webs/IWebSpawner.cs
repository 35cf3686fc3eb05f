/*
 * Hands out strands, tells them whether they may be seen, and removes them again.
 */
namespace Skyline.Presentation.Webs;

/// <summary>Makes web strands.</summary>
public interface IWebSpawner
{
    bool IsWebVisible { get; }

    IWebRenderer Spawn();

    IWebRenderer Spawn(IMathWebData spawnWebData, IMathWebData destroyWebData);

    void Destroy(IWebRenderer web);

    void ClearAll();
}
