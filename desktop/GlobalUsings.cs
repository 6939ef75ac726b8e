global using System.Numerics;
global using Lanterns.Platform;
global using Microsoft.Xna.Framework.Graphics;
global using Xna = Microsoft.Xna.Framework;
global using Texture = Lanterns.Platform.Texture;
