using Skyline.World.Cars.Parts;
using Skyline.World.Roads;

namespace Skyline.World.Cars.States;

/// <summary>What every driving state of one car works with.</summary>
public sealed record CarContext(ICar Car, WheelRotator Wheels, IRoadsSystemService Roads);
