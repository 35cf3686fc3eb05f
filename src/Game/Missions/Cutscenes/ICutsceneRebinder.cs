using Skyline.Engine.Core.Injection;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes;

/// <summary>Lends one live object of the game to a cutscene.</summary>
public interface ICutsceneRebinder
{
    /// <summary>Resolves services and sets up placeholders, once per load.</summary>
    void Prepare(Container container);

    /// <summary>Restores what <see cref="Rebind"/> changed.</summary>
    void Complete();

    void Rebind(TimelineDirector director);
}
