using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Models;

/// <summary>
/// Has a character's body generated as soon as he is placed. A template that is only warmed up leaves it alone: some aren't met for an hour.
/// </summary>
public sealed class ModelPrefetch(CharacterModel model) : Component
{
    [Inject]
    public void Construct() => model.Prefetch();
}
