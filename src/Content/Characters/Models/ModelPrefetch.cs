using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Models;

/// <summary>
/// Generates a character's body as soon as he is placed, but not when his template is only warmed up: some aren't met for an hour.
/// </summary>
public sealed class ModelPrefetch(CharacterModel model) : Component
{
    [Inject]
    public void Construct() => model.Prefetch();
}
