using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Contents;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>The icon of all contents that match a pattern.</summary>
public sealed record ResourceViewConfig(IContent Content, Sprite Icon);
