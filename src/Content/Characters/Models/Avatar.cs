using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Characters.Models;

/// <summary>One appearance, ready for a unit to wear.</summary>
public sealed record Avatar(string Name, CharacterModel Model, AnimationSet Animations, Template<UnitAnimator> Template);
