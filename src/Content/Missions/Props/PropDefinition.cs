using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Props;

/// <summary>
/// A thing that only one mission uses. Declare it there as a static field: <see cref="MissionProps"/> finds it, and creates its template
/// while the game loads.
/// </summary>
internal sealed class PropDefinition(Func<MissionProps, ITemplate> createTemplate)
{
    public ITemplate CreateTemplate(MissionProps props) => createTemplate(props);
}
